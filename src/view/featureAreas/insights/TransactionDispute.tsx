import {differenceInCalendarDays} from 'date-fns/differenceInCalendarDays';
import {format} from 'date-fns/format';
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {activateModal} from '#/actions/creators';
import type {SheetProps} from '#/actions/sheets';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {DATE_FORMAT_SHORT} from '#/constants/dateFormats';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import type {Transaction} from '#/reducers/root/transactions';
import type {UserState} from '#/reducers/root/user';
import {formatMemberFullName} from '#/selectors/formatMemberFullName';
import {userSelector} from '#/selectors/user';
import {EXTERNAL_LINKS, SUPPORT_PHONE_NUMBER_STRING} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {Touchable} from '#/view/components/buttons/Touchable';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {rowFeedback} from '#/view/components/rows/rowFeedback';
import {
  closeButton,
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useToday} from '#/view/hooks/useToday';

const {cantDisputeOld, cantDisputePending, doNotRecognize, footer, recognize, title} =
  copy.transactionDispute.index;
const TRACKING_LOCATION = 'transaction-dispute-modal';

/** From this age on, a purchase is disputed by phone only. */
const TOO_OLD_DAYS = 60;

/** Starts a dispute about a purchase: by phone when the member does not know it, else with the form on the web. */
export function TransactionDispute({cancelAction, transaction}: SheetProps<'transactionDispute'>) {
  const today = useToday();
  const {isPending, transactionDate} = transaction;
  const isTooOld =
    transactionDate !== null && differenceInCalendarDays(today, transactionDate) >= TOO_OLD_DAYS;
  return (
    <ModalSheet>
      <ModalBody>
        <ModalRow thin>
          <Headline>{title}</Headline>
        </ModalRow>
        {isPending ? (
          <Refusal>{cantDisputePending}</Refusal>
        ) : isTooOld ? (
          <Refusal>
            {cantDisputeOld(
              <Text underline weight="thick">
                {SUPPORT_PHONE_NUMBER_STRING}
              </Text>,
            )}
          </Refusal>
        ) : (
          <DisputeRows cancelAction={cancelAction} transaction={transaction} />
        )}
        <ModalRow borderBottomWidth="0px" thin>
          <Text color="gray" size="small">
            {footer(HelpLink)}
          </Text>
        </ModalRow>
      </ModalBody>
      <ModalButtonSection cancelProps={closeButton(cancelAction, TRACKING_LOCATION)} />
    </ModalSheet>
  );
}

const Refusal = ({children}: {children: ReactNode}) => (
  <ModalRow thin>
    <Text>{children}</Text>
  </ModalRow>
);

const HelpLink = ({children}: {children: ReactNode}) => (
  <Link isExternal isText openInExternalApp to={EXTERNAL_LINKS.disputingCharge}>
    <Text color="gray" size="small" underline>
      {children}
    </Text>
  </Link>
);

function DisputeRows({cancelAction, transaction}: SheetProps<'transactionDispute'>) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(userSelector);
  const openCall = () => {
    analyticsEvents.ON_PRESS.record({location: TRACKING_LOCATION, trigger: 'do_not_recognize_transaction'});
    dispatch(activateModal({modalName: ModalName.transactionDisputeCallTovra}));
    cancelAction();
  };
  return (
    <>
      <Touchable {...rowFeedback} onPress={openCall}>
        <DisputeRow label={doNotRecognize} />
      </Touchable>
      <Link
        isExternal
        openInExternalApp
        to={getSubmitDisputeFormUrl(user, transaction)}
        tracking={{location: TRACKING_LOCATION, trigger: 'recognize_transaction'}}
      >
        <DisputeRow label={recognize} />
      </Link>
    </>
  );
}

const DisputeRow = ({label}: {label: string}) => (
  <ModalRow thin>
    <Text style={styles.label}>{label}</Text>
    <FontIcon color="blue" iconName="ic_caret_right" />
  </ModalRow>
);

/** The form comes filled in. Its address names the member, so it is never logged. */
const getSubmitDisputeFormUrl = (
  user: UserState,
  {amount, id, transactionDate, vendor}: Transaction,
): string =>
  EXTERNAL_LINKS.dynamic.submitDispute({
    memberEmail: user.email,
    memberI2cCustomerId: user.i2cCustomerId,
    memberName: formatMemberFullName(user),
    merchantName: vendor,
    transactionAmount: String(-amount),
    transactionDate: transactionDate && format(transactionDate, DATE_FORMAT_SHORT),
    transactionId: id,
  });

const styles = StyleSheet.create({label: {flex: 1, marginRight: 24}});
