import {type GestureResponderEvent, Platform} from 'react-native';

/** The second half of a double click, which may hit what the first has just brought up. */
export const isRepeatedPress = (event: GestureResponderEvent) =>
  Platform.OS === 'web' && (event.nativeEvent as unknown as MouseEvent).detail === 2;
