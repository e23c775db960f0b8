import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {shouldShowCreditTappabilityHintSelector} from '#/selectors/creditScore';
import {CreditGradient} from '#/view/components/pictures/CreditGradient';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import theme, {BASE_SPACING_UNIT} from '#/view/styles/theme';

/** Where the score lies between the lowest and the highest, with a hint that there is more to see. */
export const ScoreGauge = ({vantageScore}: {vantageScore: number}) => (
  <CardRow padding={[0, 1.5, 2.5]} withBorder>
    <View style={styles.column}>
      <CreditGradient vantageScore={vantageScore} />
      {useAppSelector(shouldShowCreditTappabilityHintSelector) && (
        <UXHint text={copy.creditScore.tappabilityHint} />
      )}
    </View>
  </CardRow>
);

/** A speech bubble that points at what stands above it. */
const UXHint = ({text}: {text: string}) => (
  <View style={styles.hint}>
    <View style={styles.tip} />
    <View style={styles.bubble}>
      <Text align="center" opacity={0.75} size="small" weight="thick">
        {text}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  bubble: {
    backgroundColor: theme.colors.softPink,
    borderRadius: 100,
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  column: {width: '100%'},
  hint: {alignItems: 'center', marginTop: 1.5 * BASE_SPACING_UNIT},
  tip: {
    borderBottomColor: theme.colors.softPink,
    borderBottomWidth: 6,
    borderLeftColor: 'transparent',
    borderLeftWidth: 6,
    borderRightColor: 'transparent',
    borderRightWidth: 6,
    height: 0,
    width: 0,
  },
});
