import {format} from 'date-fns/format';
import {StyleSheet, View} from 'react-native';
import {DATE_FORMAT_MONTH_DAY} from '#/constants/dateFormats';
import {copy} from '#/copy/copy';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Spacing} from '#/view/components/layout/Spacing';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';

interface ScoreProps {
  reportPullDate: Date | null;
  vantageScore: number;
  /** Points since the month before. */
  vantageScoreDelta: number | null;
}

/** The score, how it has moved, and the day of its report. */
export const Score = ({reportPullDate, vantageScore, vantageScoreDelta}: ScoreProps) => (
  <View style={styles.column}>
    <Text size="xxl" weight="thick">
      {vantageScore}
    </Text>
    {vantageScoreDelta ? (
      <Spacing bottom={1}>
        <ChangePill change={vantageScoreDelta} />
      </Spacing>
    ) : null}
    {reportPullDate && (
      <Text color="darkGray" size="small">
        {copy.zent.lastUpdated}
        <Text size="small" weight="thick">
          {format(reportPullDate, DATE_FORMAT_MONTH_DAY)}
        </Text>
      </Text>
    )}
  </View>
);

function ChangePill({change}: {change: number}) {
  const isRise = change > 0;
  const color = isRise ? 'green' : 'firePink';
  return (
    <View style={[styles.pill, isRise ? styles.risen : styles.fallen]}>
      <View accessibilityLabel={copy.creditScore.changes[isRise ? 'up' : 'down']} accessible role="img">
        <FontIcon color={color} iconName={isRise ? 'ic_arrow_up' : 'ic_arrow_down'} size="xs" />
      </View>
      <Text color={color} size="small" style={styles.change} weight="thick">
        {copy.zent.monthlyCreditScoreUpdate(change)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  change: {marginLeft: 6},
  column: {alignItems: 'center'},
  fallen: {backgroundColor: theme.colors.softPink},
  pill: {
    alignItems: 'center',
    borderRadius: 24,
    flexDirection: 'row',
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
  risen: {backgroundColor: theme.colors.lightestGreen2},
});
