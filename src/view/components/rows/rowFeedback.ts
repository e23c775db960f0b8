import {Platform} from 'react-native';

/** For what a card or a bar clips: the ring of the keyboard's focus lies inside, and turns with the card's corners. */
export const innerFocusRing = Platform.OS === 'web' ? {dataSet: {ring: 'inside'}} : undefined;

/** How a pressable row of a card answers. */
export const rowFeedback = {
  ...innerFocusRing,
  hoverColor: 'lightestGray2',
  underlayColor: 'lightestGray2',
} as const;
