import {activateModal} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {Card} from '#/view/components/atoms/Card';
import {Text} from '#/view/components/atoms/Text';
import {withOnPressTracking} from '#/view/components/ui/withOnPressTracking';
import {useAppDispatch} from '#/view/hooks/store';
import {ListRow} from './ListRow';

/** Opens the list of legal documents. */
export function LegalCard() {
  const dispatch = useAppDispatch();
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
