import {Platform, type ViewStyle} from 'react-native';

/** How a pressable row of a card answers. Its focus ring lies inside, since cards clip what reaches out. */
export const rowFeedback = {
  hoverColor: 'lightestGray2',
  underlayColor: 'lightestGray2',
  style: (Platform.OS === 'web' ? {outlineOffset: -4} : undefined) as ViewStyle | undefined,
} as const;
