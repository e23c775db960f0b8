import {StyleSheet, View} from 'react-native';
import {activateModal} from '#/actions/creators';
import {deleteBankAccount} from '#/actions/requests';
import {ModalName} from '#/constants/modalNames';
import {INVALID_DETAILS_AUTH_CODES, REJECTED_PAYMENT_AUTH_CODES} from '#/constants/payments';
import {copy} from '#/copy/copy';
import type {PaymentSourceAccount} from '#/reducers/root/paymentSources';
import {
  hasPaymentUseFailedSelector,
  isPaymentUseKnownSelector,
  noticeOfUseSelector,
} from '#/selectors/paymentAccountUse';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {ModalErrorLine} from '#/view/components/fields/ModalErrorLine';
import {DefaultErrorIcon} from '#/view/components/notices/DefaultErrorIcon';
import {Tag} from '#/view/components/rows/Tag';
import {Modal} from '#/view/components/sheetParts/Modal';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {
  closeButton,
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useReadFailedAgain} from '#/view/hooks/useReadFailedAgain';
import {useRequest} from '#/view/hooks/useRequest';

interface InvalidPaymentSourceProps
  extends Pick<PaymentSourceAccount, 'depositoryType' | 'id' | 'lastAuthCode'> {
  hideModal: () => void;
  label: string;
}

/** Tells why a payment account can't be used any more, and removes it. */
export const InvalidPaymentSource = ({
  visible,
  ...account
}: InvalidPaymentSourceProps & {visible: boolean}) => (
  <Modal closeModal={account.hideModal} modalName={ModalName.invalidPaymentSource} visible={visible}>
    <Explanation {...account} />
  </Modal>
);

function Explanation({depositoryType, hideModal, id, label, lastAuthCode}: InvalidPaymentSourceProps) {
  const dispatch = useAppDispatch();
  const notice = useAppSelector(state => noticeOfUseSelector(state, [id]));
  const isPaymentUseKnown = useAppSelector(isPaymentUseKnownSelector);
  const hasPaymentUseFailed = useAppSelector(hasPaymentUseFailedSelector);
  const {hasFailed, isDone, isWaiting, send} = useRequest();
  useReadFailedAgain();
  const remove = () => {
    if (!notice) return send(deleteBankAccount(id), {onSuccess: hideModal});
    hideModal();
    // The notice comes up once this sheet has gone.
    setTimeout(() => dispatch(activateModal({data: {isHide: false}, modalName: notice})));
  };
  return (
    <ModalSheet>
      <ModalBody>
        <ModalRow style={styles.head} thin>
          <DefaultErrorIcon />
          <ModalTitle paddingLeft="12px">{copy.invalidPaymentSource.deleteAccountHeader}</ModalTitle>
        </ModalRow>
        <ModalRow thin verticalizeContent>
          <Text size="large">{label}</Text>
          <View style={styles.tags}>
            {depositoryType && <Tag color="gray" text={depositoryType} />}
            <Tag color="red" text={copy.invalid} />
          </View>
        </ModalRow>
        {lastAuthCode && (
          <ModalRow borderBottomWidth="0px" thin>
            <ModalBodyText>{reasonOf(lastAuthCode)}</ModalBodyText>
          </ModalRow>
        )}
        <ModalErrorLine errorToShow={copy.genericError} showError={hasFailed || hasPaymentUseFailed} />
      </ModalBody>
      <ModalButtonSection
        cancelProps={closeButton(hideModal, TRACKING_LOCATION)}
        submitProps={{
          disabled: !isPaymentUseKnown,
          label: copy.removeAccount,
          onPress: remove,
          sends: true,
          submitting: isWaiting || isDone,
          tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
        }}
      />
    </ModalSheet>
  );
}

function reasonOf(lastAuthCode: string) {
  const helpLink = (
    <Link isExternal isText openInExternalApp style={styles.link} to={EXTERNAL_LINKS.invalidPaymentSource}>
      {copy.learnMore}
    </Link>
  );
  if (INVALID_DETAILS_AUTH_CODES.includes(lastAuthCode))
    return copy.invalidPaymentSource.invalidAccount(helpLink);
  if (REJECTED_PAYMENT_AUTH_CODES.includes(lastAuthCode))
    return copy.invalidPaymentSource.rejectedPayment(helpLink);
  return null;
}

const TRACKING_LOCATION = 'invalid-payment-account';

const styles = StyleSheet.create({
  head: {justifyContent: 'flex-start'},
  link: {textDecorationLine: 'underline'},
  tags: {flexDirection: 'row', gap: 8, marginTop: 8},
});
