import {ActivityIndicator, type ActivityIndicatorProps} from 'react-native';
import {commonTexts} from '#/copy/common';
import theme, {type ColorName} from '#/view/styles/theme';

interface LoadingSpinnerProps extends Omit<ActivityIndicatorProps, 'color'> {
  color?: ColorName;
}

export const LoadingSpinner = ({color = 'lightGray', ...props}: LoadingSpinnerProps) => (
  <ActivityIndicator
    accessibilityLabel={commonTexts.controls.loading}
    {...props}
    color={theme.colors[color]}
  />
);
