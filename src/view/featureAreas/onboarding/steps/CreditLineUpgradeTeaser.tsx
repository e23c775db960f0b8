import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import type {CreditLineUpgrade} from '#/reducers/root/user';
import {formatDollarsDisplay} from '#/services/format';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Card} from '#/view/components/rows/Card';
import {Text} from '#/view/components/text/Text';
import {StepTitle} from './layout';

const {bodyLanding, teaser} = copy.onboarding.creditLineUpgrade;

type TeaserProps = Pick<CreditLineUpgrade, 'offeredLimitMax' | 'offeredLimitMin' | 'originalLimit'>;

/** Holds the limit of today against the one that a linked bank would bring. */
export const CreditLineUpgradeTeaser = ({offeredLimitMax, offeredLimitMin, originalLimit}: TeaserProps) => (
  <View style={styles.step}>
    <StepTitle align="left">{bodyLanding}</StepTitle>
    <View>
      <Card>
        <View style={styles.limit}>
          <Text weight="thick">{teaser.currentLimit}</Text>
          <Text color="gray" weight="thick">
            {teaser.basedOnWhatWeKnow}
          </Text>
          <Text size="large" weight="thick">
            {formatDollarsDisplay(originalLimit)}
          </Text>
        </View>
      </Card>
      <Card borderColor="blue">
        <View style={styles.limit}>
          <View style={styles.row}>
            <View style={styles.label}>
              <Text weight="thick">{teaser.increasedLimit}</Text>
              <Text color="gray" weight="thick">
                {teaser.increasedLimitCondition}
              </Text>
            </View>
            <FontIcon color="blue" iconName="ic_lock" />
          </View>
          <Text color="blue" size="large" weight="thick">
            {offeredLimitMin === offeredLimitMax
              ? formatDollarsDisplay(offeredLimitMin)
              : teaser.range(offeredLimitMin, offeredLimitMax)}
          </Text>
        </View>
      </Card>
    </View>
  </View>
);

const styles = StyleSheet.create({
  label: {flex: 1},
  limit: {gap: 4, padding: 24},
  row: {alignItems: 'center', flexDirection: 'row', gap: 12},
  step: {gap: 24, paddingTop: 24},
});
