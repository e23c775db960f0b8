import {StyleSheet, View} from 'react-native';
import {CASHBACK_TIER_RATES} from '#/constants/cashback';
import {copy} from '#/copy/copy';
import {rateSelector} from '#/selectors/cashback';
import {formatPercentage} from '#/services/format';
import {Card} from '#/view/components/rows/Card';
import {CardRow, HeaderLabelText} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {EverydayCashbackTracker} from './EverydayCashbackTracker';
import {RewardsIcon} from './RewardsIcon';

const {everyday, headers} = copy.perks.cashback.existing;

/** What every purchase earns, and the way to a higher rate. */
export function CashbackRewardsCard({loading}: {loading: boolean}) {
  const rate = useAppSelector(rateSelector);
  if (!loading && !rate) return null;
  const hasHitMaxRate = rate === Math.max(...CASHBACK_TIER_RATES);
  return (
    <Card>
      <CardRow
        label={<HeaderLabelText accessibilityRole="header" text={headers.rewards} />}
        padding={[2, 1.5, rate ? 0.5 : 2]}
      />
      {loading && <CardRow label={' '} loading padding={[1, 1.5, 2.5]} />}
      {!loading && rate ? (
        <>
          <CardRow padding={[1, 1.5, 2.5]} withBorder={!hasHitMaxRate}>
            <View style={styles.rate}>
              <RewardsIcon />
              <Text color="darkGreen" style={styles.text} weight="thick">
                {everyday.description(formatPercentage(rate))}
              </Text>
            </View>
          </CardRow>
          {!hasHitMaxRate && <EverydayCashbackTracker rate={rate} />}
        </>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  rate: {alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 12},
  text: {flexShrink: 1},
});
