import {Platform} from 'react-native';

/** For what only phones can do. */
export function throwErrorIfPlatformIsNotNative(): void {
  if (Platform.OS === 'web') {
    throw new Error('This works on phones only');
  }
}
