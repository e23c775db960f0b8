import {Platform, type ViewStyle} from 'react-native';
import theme from '#/view/styles/theme';

/** How a pressable row of a card answers. Its focus ring lies inside, since cards clip what reaches out. */
export const rowFeedback = {
  hoverColor: theme.colors.lightestGray2,
  underlayColor: theme.colors.lightestGray2,
  style: (Platform.OS === 'web' ? {outlineOffset: -2} : undefined) as ViewStyle | undefined,
};
