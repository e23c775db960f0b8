import {Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {MAXIMUM_CREDIT_SCORE, MINIMUM_CREDIT_SCORE} from '#/constants/card';
import theme, {type ColorName} from '#/view/styles/theme';

/** Pixels. */
export const CreditGradientHeights = {large: 16, medium: 14} as const;

interface CreditGradientProps {
  /** A number, or one written as text. */
  vantageScore: number | string;
  minColor?: ColorName;
  maxColor?: ColorName;
  height?: number;
}

/** The range of credit scores as a bar, with a dot where the member's stands. The score beside it says the same. */
export const CreditGradient = ({
  height = CreditGradientHeights.medium,
  maxColor = 'blue',
  minColor = 'lightBlue',
  vantageScore,
}: CreditGradientProps) => (
  <View aria-hidden style={[styles.bar, {height}, gradientOf(minColor, maxColor)]}>
    <View style={[styles.dot, {left: `${Math.min(97, calculateScoreRatio(vantageScore) * 100)}%`}]} />
  </View>
);

/** 0 for the lowest score that there is, 1 for the highest. */
export const calculateScoreRatio = (score: number | string) =>
  (Number(score) - MINIMUM_CREDIT_SCORE) / (MAXIMUM_CREDIT_SCORE - MINIMUM_CREDIT_SCORE);

function gradientOf(from: ColorName, to: ColorName) {
  const gradient = `linear-gradient(90deg, ${theme.colors[from]}, ${theme.colors[to]})`;
  return Platform.OS === 'web'
    ? ({backgroundImage: gradient} as ViewStyle)
    : {experimental_backgroundImage: gradient};
}

const styles = StyleSheet.create({
  bar: {borderRadius: 7, justifyContent: 'center', width: '100%'},
  dot: {backgroundColor: theme.colors.white, borderRadius: 4, height: 8, position: 'absolute', width: 8},
});
