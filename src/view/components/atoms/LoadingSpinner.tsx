/*
 * Shows the platform's spinner in a colour named from the theme; callers may replace the spoken
 * label "Loading" through the other props.
 */
import {ActivityIndicator, type ActivityIndicatorProps} from 'react-native';
import theme, {type ColorName} from '#/view/styles/theme';

interface LoadingSpinnerProps extends Omit<ActivityIndicatorProps, 'color'> {
  color?: ColorName;
}

export const LoadingSpinner = ({color = 'lightGray', ...props}: LoadingSpinnerProps) => (
  <ActivityIndicator accessibilityLabel="Loading" {...props} color={theme.colors[color]} />
);
