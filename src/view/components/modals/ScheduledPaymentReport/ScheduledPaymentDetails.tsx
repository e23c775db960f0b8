/*
 * Lays out what is known of one scheduled payment: amount, date, source, confirmation number and,
 * while the deadline allows it, a row for cancelling. The payment comes in as a prop and its
 * source is looked up in the store by ID. Nothing is cancelled or closed here; both presses go to
 * the caller's callbacks. The deadline check and the shortening of IDs are exported, so that other
 * code can apply the same rules.
 */
import {format} from 'date-fns/format';
import {isBefore} from 'date-fns/isBefore';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {MONTH_DAY_FORMAT} from '#/constants/dateFormats';
import {copy} from '#/copy/copy';
import type {ScheduledPayment} from '#/reducers/root/scheduledPayments';
import {getPaymentSourceLabel} from '#/selectors/getPaymentSourceLabel';
import {paymentSourcesSelector} from '#/selectors/paymentSources';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {formatDollarsDisplay} from '#/services/format';
import {Link} from '#/view/components/buttons/Link';
import {Touchable} from '#/view/components/buttons/Touchable';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {ModalBody, ModalButtonSection, ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useAnnouncement} from '#/view/hooks/useAnnouncement';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import theme from '#/view/styles/theme';

interface ScheduledPaymentDetailsProps {
  /**
   * Called when the cancel row is pressed. The caller decides what follows, such as asking for
   * confirmation.
   */
  onClickCancelPayment: () => void;
  /**
   * Called by the Done button, which changes nothing about the payment.
   */
  onSubmit: () => void;
  scheduledPayment: ScheduledPayment;
}

export function ScheduledPaymentDetails({
  onClickCancelPayment,
  onSubmit,
  scheduledPayment,
}: ScheduledPaymentDetailsProps) {
  const {amount, canBeCancelledUntil, paymentDatetime, paymentId, paymentSourceId} = scheduledPayment;
  // An ID without an entry in the store gives undefined here, and that is what
  // getPaymentSourceLabel then receives.
  const source = useAppSelector(paymentSourcesSelector)[paymentSourceId];
  // The flag decides whether the confirmation number is cut, not the length of the ID. When it is
  // on, an ID such as a1b2c3d4e5 is shown as a1b2c3; when it is off, the ID is shown whole.
  const hasLongIds = Boolean(useFeatureFlag('USE_PAYMENTS_MICRO_SERVICE'));
  // Testing the date itself first also tells TypeScript that it isn't null in the cancel row
  // below. The result is worked out on rendering and no timer is set here, so an open sheet can
  // keep the row past the deadline until it renders again.
  const canBeCancelled = canBeCancelledUntil && isPaymentCancellable(scheduledPayment);
  const texts = copy.scheduledPaymentDetails;
  useAnnouncement(texts.paymentScheduled, false);
  // The row that comes last has no bottom border. That is the cancel row when it is shown, and the
  // row with the clock icon otherwise.
  return (
    <View testID="scheduledPaymentDetails">
      <View style={styles.band}>
        <CustomImage alt="" height={152} source={IMAGE_SOURCES.peaceHand} width={175} />
      </View>
      <ModalBody>
        <View style={styles.headline}>
          <Headline align="center">{texts.paymentScheduled}</Headline>
          <Text size="xxl" style={styles.amount} weight="thin">
            {formatDollarsDisplay(amount)}
          </Text>
        </View>
        <ModalRow thin>
          <Label>{copy.when}</Label>
          <Label>{paymentDatetime && format(paymentDatetime, MONTH_DAY_FORMAT)}</Label>
        </ModalRow>
        <ModalRow thin>
          <View style={styles.from}>
            <Label>{copy.from}</Label>
          </View>
          <View style={styles.source}>
            <Label align="right">{getPaymentSourceLabel(source)}</Label>
          </View>
        </ModalRow>
        <ModalRow thin>
          <Label>{copy.confirmation}</Label>
          <Label testID="paymentId">{hasLongIds ? formatPaymentIdForDisplay(paymentId) : paymentId}</Label>
        </ModalRow>
        <ModalRow borderBottomWidth={canBeCancelled ? undefined : '0px'} thin>
          <View style={styles.learnMore}>
            <Label>
              {texts.learnMore}
              <LearnMoreLink />
            </Label>
          </View>
          <FontIcon color="gray" iconName="ic_circle_clock" />
        </ModalRow>
        {canBeCancelled && (
          <ModalRow borderBottomWidth="0px" thin verticalizeContent>
            <Touchable hitSlop={10} onPress={onClickCancelPayment} style={styles.cancel}>
              <Text color="blue" weight="thick">
                {texts.cancel}
              </Text>
              <FontIcon color="blue" iconName="ic_caret_right" />
            </Touchable>
            <Label>{copy.schedulePayment.cancelPaymentUntilV2(canBeCancelledUntil)}</Label>
          </ModalRow>
        )}
      </ModalBody>
      <ModalButtonSection
        submitProps={{
          label: copy.done,
          onPress: onSubmit,
          sends: false,
          testID: 'confirmScheduledPaymentDetailsButton',
          tracking: {location: 'scheduled-payment-details', trigger: 'cancel'},
        }}
      />
    </View>
  );
}

interface LabelProps {
  align?: 'right';
  children?: ReactNode;
  testID?: string;
}

/**
 * Color and weight follow the spread, so the props can't override them and the labels look alike.
 */
const Label = (props: LabelProps) => <Text {...props} color="gray" weight="thick" />;

/**
 * Sits inside the text of a label, so its style repeats the label's gray and thick font and adds
 * the underline.
 */
const LearnMoreLink = () => (
  <Link isExternal isText openInExternalApp style={styles.link} to={EXTERNAL_LINKS.paymentDelay}>
    {copy.learnMore}
  </Link>
);

/**
 * A payment without a deadline can't be cancelled. The deadline itself still counts: with one at
 * 12:00:00.000 the answer is true at that very millisecond and false one later. The clock is read
 * on each call, so the result shouldn't be stored for long.
 */
export const isPaymentCancellable = ({canBeCancelledUntil}: Pick<ScheduledPayment, 'canBeCancelledUntil'>) =>
  canBeCancelledUntil !== null && !isBefore(canBeCancelledUntil, Date.now());

/** The payments service's identifiers are too long to read out. */
export const formatPaymentIdForDisplay = (id: number | string) => String(id).slice(0, 6);

/**
 * The widths of from and source add up to the full row, which keeps a long source label within its
 * three quarters.
 */
const styles = StyleSheet.create({
  amount: {marginTop: 16},
  band: {alignItems: 'center', backgroundColor: theme.colors.lightGreen},
  cancel: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: 8,
    width: '100%',
  },
  from: {width: '25%'},
  headline: {alignItems: 'center', paddingVertical: 24},
  learnMore: {flex: 1, marginRight: 8},
  link: {color: theme.colors.gray, fontFamily: theme.fonts.thick, textDecorationLine: 'underline'},
  source: {width: '75%'},
});
