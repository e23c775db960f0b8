import {Platform} from 'react-native';

/** True in the browser. Where a build should drop the other branch, test `Platform.OS` in place instead. */
const isWeb = Platform.OS === 'web';

export default isWeb;
