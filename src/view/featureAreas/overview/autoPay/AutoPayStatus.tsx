import {format} from 'date-fns/format';
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {toggleAutoPayStatusMessageIsExpanded} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {MONTH_DAY_FORMAT} from '#/constants/dateFormats';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {copy} from '#/copy/copy';
import {
  autopayEnabledSelector,
  autopayFetchStatusSelector,
  autopayNextPaymentProcessingStartSelector,
} from '#/selectors/autopaySettings';
import {metaAutoPayStatusIsMessageExpandedSelector} from '#/selectors/meta';
import {scheduledPaymentsArraySelector} from '#/selectors/scheduledPayments';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Touchable} from '#/view/components/buttons/Touchable';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useAutoPayModal} from '#/view/hooks/useAutoPayModal';
import {useToday} from '#/view/hooks/useToday';
import theme from '#/view/styles/theme';
import {determineAutoPayDateToShow} from './autoPayDate';
import {autoPayMessageDataSelector, getAutoPayMessage} from './autoPayMessage';

const TRACKING_LOCATION = 'dashboard-ap-status';

/** Whether AutoPay is on and when it pays next, with a word on what the member may not expect. */
export function AutoPayStatus({loading}: {loading: boolean}) {
  const dispatch = useAppDispatch();
  const today = useToday();
  const fetchStatus = useAppSelector(autopayFetchStatusSelector);
  const isAutoPayEnabled = useAppSelector(autopayEnabledSelector);
  const isMessageExpanded = useAppSelector(metaAutoPayStatusIsMessageExpandedSelector);
  const nextAutoPayDate = useAppSelector(autopayNextPaymentProcessingStartSelector);
  const scheduledPayments = useAppSelector(scheduledPaymentsArraySelector);
  const message = getAutoPayMessage(useAppSelector(autoPayMessageDataSelector), today);
  const {openAutoPayModal} = useAutoPayModal({
    entryPoint: TRACKING_LOCATION,
    isAutoPayEnabled: isAutoPayEnabled === true,
  });

  const hasFailed = fetchStatus === FETCH_STATUS.FAIL;
  // Until the settings are known, "off" would be a guess that makes members pay twice.
  const isLoading = loading || isAutoPayEnabled === null;
  const recordShowing = useEffectEvent(() => {
    if (isLoading || hasFailed || !isAutoPayEnabled) return;
    analyticsEvents.AUTOPAY_NOTIFICATION_VIEWED.record({location: TRACKING_LOCATION, message});
  });
  // A row is seen when its placeholder has gone. What changes in it later is no new showing.
  useEffect(() => recordShowing(), [isLoading]);

  return (
    <AutoPayStatus.Presentation
      autoPayDate={determineAutoPayDateToShow(nextAutoPayDate, scheduledPayments, today)}
      isAutoPayEnabled={isAutoPayEnabled === true}
      isMessageExpanded={isMessageExpanded}
      loading={isLoading}
      message={message}
      onIconPress={wasOpen => {
        dispatch(toggleAutoPayStatusMessageIsExpanded());
        analyticsEvents.ON_PRESS.record({
          action: wasOpen ? 'close' : 'open',
          location: TRACKING_LOCATION,
          trigger: 'toggle_message_icon',
        });
      }}
      onPress={openAutoPayModal}
      shouldShow={!hasFailed}
    />
  );
}

interface PresentationProps {
  autoPayDate: Date | null;
  isAutoPayEnabled: boolean;
  isMessageExpanded: boolean;
  loading: boolean;
  message: string | null;
  onIconPress: (wasOpen: boolean) => void;
  /** Opens the settings. */
  onPress: () => void;
  shouldShow: boolean;
}

AutoPayStatus.Presentation = ({
  autoPayDate,
  isAutoPayEnabled,
  isMessageExpanded,
  loading,
  message,
  onIconPress,
  onPress,
  shouldShow,
}: PresentationProps) => {
  if (!shouldShow) return null;
  const label = (
    <Touchable hitSlop={6} onPress={onPress} style={styles.label}>
      <AutoPayStatusIcon isAutoPayEnabled={isAutoPayEnabled} />
      <AutoPayOnOffText autoPayDate={autoPayDate} isAutoPayEnabled={isAutoPayEnabled} />
      {!isAutoPayEnabled && <SetUpCTA />}
    </Touchable>
  );
  const rowProps = {loading, loadingHeight: 32, padding: PADDING, testID: 'AutoPayStatus'};
  return (
    <>
      {/* The line above, which goes with the row. */}
      <CardRow padding={[0]} withBorder />
      {message ? (
        <CardRow.Expandable
          {...rowProps}
          expansionPanel={<AutoPayStatusMessage text={message} />}
          label={label}
          onIconPress={onIconPress}
          startExpanded={isMessageExpanded}
        />
      ) : (
        <CardRow {...rowProps}>{label}</CardRow>
      )}
    </>
  );
};

const AutoPayStatusIcon = ({isAutoPayEnabled}: {isAutoPayEnabled: boolean}) => (
  <PressableIcon
    backgroundColor={isAutoPayEnabled ? 'lightestGreen' : 'softPink'}
    backgroundSize="small"
    color={isAutoPayEnabled ? 'black' : 'darkGray'}
    iconName="ic_payments"
    size="xs"
  />
);

interface AutoPayOnOffTextProps {
  autoPayDate: Date | null;
  isAutoPayEnabled: boolean;
}

const AutoPayOnOffText = ({autoPayDate, isAutoPayEnabled}: AutoPayOnOffTextProps) => (
  <Text
    color={isAutoPayEnabled ? 'black' : 'firePink'}
    size="medSmall"
    style={styles.onOffText}
    weight="thick"
  >
    {isAutoPayEnabled ? copy.autoPayStatus.on : copy.autoPayStatus.off}
    {isAutoPayEnabled && autoPayDate && (
      <Text color="gray" size="medSmall">
        {copy.autoPayStatus.formattedPaymentDate(format(autoPayDate, MONTH_DAY_FORMAT))}
      </Text>
    )}
  </Text>
);

const SetUpCTA = () => (
  <View style={styles.setUp}>
    <Text color="gray" size="medSmall" weight="thick">
      {copy.autoPayStatus.setUp}
    </Text>
    <FontIcon color="gray" iconName="ic_caret_right" size="small" />
  </View>
);

const AutoPayStatusMessage = ({text}: {text: string}) => (
  <View style={styles.message} testID="AutoPayStatusMessage">
    <Text size="medSmall">{text}</Text>
  </View>
);

const PADDING = [2.5, 1.5];

const styles = StyleSheet.create({
  /** With large texts the way to set it up stands in a line of its own. */
  label: {alignItems: 'center', flex: 1, flexDirection: 'row', flexWrap: 'wrap'},
  message: {
    backgroundColor: theme.colors.lighterGrayEEE,
    borderRadius: 8,
    marginTop: 16,
    padding: 12,
    width: '100%',
  },
  onOffText: {flexShrink: 1, marginLeft: 12},
  setUp: {alignItems: 'center', flexDirection: 'row', marginLeft: 'auto'},
});
