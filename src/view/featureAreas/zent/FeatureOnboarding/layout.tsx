/*
 * Holds the layout parts of the introduction, most of them plain views with a fixed look.
 */
import {StyleSheet, View, type ViewProps, type ViewStyle} from 'react-native';
import {TextWithAttrs} from '#/view/components/text/TextWithAttrs';
import theme from '#/view/styles/theme';

/**
 * The caller's style comes last and wins; that is how the bottom inset gets into Container.
 */
const viewWith =
  (look: ViewStyle) =>
  ({style, ...props}: ViewProps) => <View {...props} style={[look, style]} />;

/** Fills its parent with a white column. */
export const Container = viewWith({
  ...StyleSheet.absoluteFill,
  backgroundColor: theme.colors.white,
  flexDirection: 'column',
});

export const Header = viewWith({paddingTop: 48});

/**
 * Grows along its parent's main axis and keeps 48 free at either side.
 */
export const FeatureProgressBarWrapper = viewWith({flexGrow: 1, marginHorizontal: 48, paddingTop: 6});

/** Clips the steps that wait at its sides. */
export const StepContainer = viewWith({flex: 1, flexDirection: 'row', overflow: 'hidden'});

export const DisclaimerWrapper = viewWith({alignItems: 'center', marginBottom: 24, marginHorizontal: 48});

export const BodyText = TextWithAttrs({align: 'center', width: '100%'}, {maxWidth: 300});
