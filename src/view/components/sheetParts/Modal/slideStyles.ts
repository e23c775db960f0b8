import {StyleSheet} from 'react-native';

/** With less motion the sheet only fades in. */
export const REDUCED_FADE_MS = 150;

export const slideStyles = StyleSheet.create({
  /** Lets touches through where the sheet does not reach. */
  column: {justifyContent: 'flex-end', maxHeight: '100%', pointerEvents: 'box-none'},
});
