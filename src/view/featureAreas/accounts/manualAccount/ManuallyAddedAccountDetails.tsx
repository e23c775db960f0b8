/*
 * Lets the member change the nickname of one payment account and checks the new name while it is
 * typed. The typed text is local state, and whether it is taken is worked out from the store in
 * each render. Both the Save button and the Enter key go through save, which sends the request
 * only for a name that passes. The state of that request then drives the button and the error
 * line.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {updateManualPaymentSource} from '#/actions/requests';
import type {SheetProps} from '#/actions/sheets';
import {copy} from '#/copy/copy';
import {CHANGE_SAVED} from '#/copy/messages';
import {institutionAccountsSelector} from '#/selectors/institutions';
import {paymentSourcesSelector} from '#/selectors/paymentSources';
import {ErrorLine} from '#/view/components/fields/Form/ErrorLine';
import {enterKeyProps} from '#/view/components/fields/Form/enterKey';
import {Tag} from '#/view/components/rows/Tag';
import {
  closeButton,
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useRequest} from '#/view/hooks/useRequest';
import {areNamesEqual} from '../areNamesEqual';
import {TextInputWithPencil} from '../TextInputWithPencil';

/** The sheet about an account that the member typed in, on which it can be named. */
export function ManuallyAddedAccountDetails({
  cancelAction,
  depositoryType,
  id,
  institutionName,
  lastFour,
  nickname,
}: SheetProps<'manuallyAddedAccountDetails'>) {
  const linkedAccounts = useAppSelector(institutionAccountsSelector);
  const paymentSources = useAppSelector(paymentSourcesSelector);
  // An account without a nickname starts with an empty field, which does not count as a name to
  // save.
  const [newNickname, setNewNickname] = useState(nickname ?? '');
  const {hasFailed, isDone, isWaiting, send} = useRequest(CHANGE_SAVED);

  // The account's own entry is left out, or its present name would count as taken. With id 7 named
  // "Rent", source 7 is passed over, but a source 8 named "Rent" makes it a duplicate. Linked
  // accounts are compared by the name that the user set.
  const isTaken =
    linkedAccounts.some(({userSetName}) => areNamesEqual(userSetName, newNickname)) ||
    Object.values(paymentSources).some(
      source => source.id !== id && areNamesEqual(source.nickname, newNickname),
    );
  const isName = newNickname !== '' && !isTaken;
  // The sheet closes by itself once the name is stored.
  const save = () => {
    // The check is repeated here because the disabled button does not hold back the Enter key.
    if (isName) send(updateManualPaymentSource({id, nickname: newNickname}));
  };
  // A duplicate name takes precedence over the general error of a failed request. The button
  // counts as submitting when the request is done too, so it does not become ready again before
  // the sheet closes.
  return (
    <ModalSheet>
      <View {...enterKeyProps(save)}>
        <ModalBody>
          <ModalRow style={{gap: 8}} thin verticalizeContent>
            <ModalTitle>{[institutionName, lastFour].join(' ')}</ModalTitle>
            {depositoryType && <Tag color="gray" text={depositoryType} />}
          </ModalRow>
          <ModalRow style={{paddingVertical: 4}} thin>
            <TextInputWithPencil
              onChange={setNewNickname}
              placeholder={copy.nickname}
              trackingLocation={TRACKING_LOCATION}
              value={newNickname}
            />
          </ModalRow>
          <ModalRow borderBottomWidth="0px" style={{gap: 8}} thin verticalizeContent>
            <Text color="gray">{copy.manuallyAddAccount.explanation}</Text>
            <ErrorLine
              errorToShow={isTaken ? copy.manuallyAddAccount.nicknameDuplicateError : copy.genericError}
              showError={isTaken || hasFailed}
            />
          </ModalRow>
        </ModalBody>
      </View>
      <ModalButtonSection
        cancelProps={closeButton(cancelAction, TRACKING_LOCATION)}
        submitProps={{
          disabled: !isName || newNickname === nickname,
          label: copy.save,
          onPress: save,
          sends: true,
          submitting: isWaiting || isDone,
          tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
        }}
      />
    </ModalSheet>
  );
}

const TRACKING_LOCATION = 'manually-added-account-details-modal';
