import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PAYMENTS_REQUIRED_FOR_NEXT_TIER} from '#/constants/cashback';
import {copy} from '#/copy/copy';
import {
  onTimePaymentStatusesTowardsNextTierSelector,
  totalOnTimePaymentsSelector,
} from '#/selectors/cashback';
import {formatPercentage} from '#/services/format';
import {Touchable} from '#/view/components/buttons/Touchable';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {VerticalReveal} from '#/view/components/layout/VerticalReveal';
import {FeatureProgressBar} from '#/view/components/pictures/FeatureProgressBar';
import {CardRow} from '#/view/components/rows/CardRow';
import {rowFeedback} from '#/view/components/rows/rowFeedback';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useToday} from '#/view/hooks/useToday';
import {RewardsIcon} from './RewardsIcon';
import {getNextRate, getStatusLabel} from './tierProgress';

/** Names the next rate; open, it shows how many on-time payments have been made for it. */
export function EverydayCashbackTracker({rate}: {rate: number}) {
  const [isOpen, setOpen] = useState(false);
  const statuses = useAppSelector(onTimePaymentStatusesTowardsNextTierSelector);
  const totalOnTimePayments = useAppSelector(totalOnTimePaymentsSelector) ?? 0;
  const {color, text} = getStatusLabel({statuses, today: useToday(), totalOnTimePayments});
  return (
    <>
      <Touchable
        {...rowFeedback}
        accessibilityState={{expanded: isOpen}}
        onPress={() => setOpen(!isOpen)}
        testID="everyday-cashback-tracker"
      >
        <CardRow padding={[2, 1.5]}>
          <View style={styles.head}>
            <RewardsIcon />
            <Text lineHeight={32} style={styles.title} weight="thick">
              {copy.perks.cashback.existing.status.title(formatPercentage(getNextRate(rate)))}
            </Text>
            <FontIcon color="lightGray" iconName={isOpen ? 'ic_caret_up' : 'ic_caret_down'} size="small" />
          </View>
        </CardRow>
      </Touchable>
      <VerticalReveal revealed={isOpen}>
        <CardRow padding={[0, 1.5, 2.5]}>
          <View style={styles.progress}>
            <Text color={color} size="small" weight="thick">
              {text}
            </Text>
            <View style={styles.bar}>
              <FeatureProgressBar current={statuses.length} steps={PAYMENTS_REQUIRED_FOR_NEXT_TIER} />
            </View>
            <Text align="right" color="darkGray" size="small" weight="thick">
              {`${statuses.length}/${PAYMENTS_REQUIRED_FOR_NEXT_TIER}`}
            </Text>
          </View>
        </CardRow>
      </VerticalReveal>
    </>
  );
}

const styles = StyleSheet.create({
  /** The segments bring a margin, without which they stand on the texts' edges. */
  bar: {marginHorizontal: -2, marginVertical: 6},
  head: {alignItems: 'center', flex: 1, flexDirection: 'row', gap: 12},
  progress: {flex: 1},
  title: {flex: 1},
});
