import {type GestureResponderEvent, Platform} from 'react-native';

/** The rest of a double press, which may hit what its first half has just brought up. */
export const isRepeatedPress = (event: GestureResponderEvent) =>
  Platform.OS === 'web' && (event.nativeEvent as unknown as MouseEvent).detail > 1;
