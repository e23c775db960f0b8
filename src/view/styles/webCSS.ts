import {css} from 'styled-components/native';
import isWeb from './isWeb';

/** Style rules that only browsers understand; on phones they never reach the style parser. */
export const webCSS: typeof css = ((...template: Parameters<typeof css>) =>
  isWeb ? css(...template) : '') as typeof css;
