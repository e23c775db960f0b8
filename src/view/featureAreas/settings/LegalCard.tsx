/*
 * Draws a card of one row and opens the policies-and-terms sheet when the card is pressed.
 */
import {activateModal} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {withOnPressTracking} from '#/view/components/buttons/withOnPressTracking';
import {Card} from '#/view/components/rows/Card';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch} from '#/view/hooks/store';
import {ListRow} from './ListRow';

/** Opens the list of legal documents. */
export function LegalCard() {
  const dispatch = useAppDispatch();
  // The handler sits on the card and not on the row, so the whole surface is one press target and
  // one tracked press. The dispatch only asks for the sheet by name.
  const openDocuments = withOnPressTracking('policies-and-terms', () =>
    dispatch(activateModal({isDismissible: true, modalName: ModalName.policiesAndTerms})),
  );
  return (
    <Card onPress={openDocuments} testID="LegalCard" webHighlightOnHover>
      <ListRow
        label={
          <Text size="large" weight="thick">
            {copy.settingsSections.legal}
          </Text>
        }
      />
    </Card>
  );
}
