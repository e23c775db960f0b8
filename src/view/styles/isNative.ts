import isWeb from './isWeb';

/** True on phones; also the switch of the native animation driver, which browsers lack. */
const isNative = !isWeb;

export default isNative;
