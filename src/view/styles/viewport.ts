import {Dimensions} from 'react-native';

const {height, width} = Dimensions.get('window');

/** A hundredth of the window's height at load, in pixels. */
export const vh = height / 100;

/** A hundredth of the window's width at load, in pixels. */
export const vw = width / 100;
