/** Every colour of the application. `firePink` needs six digits: two alpha digits are set behind them. */
const colors = {
  transparent: 'transparent',
  absoluteBlack: '#000000',
  black: '#0F1B24',
  darkGray: '#33424F',
  gray: '#54636F',
  lightGray: '#6A7783',
  lighterGray: '#CDD5DC',
  lightGrayDF: '#BFC8D0',
  lighterGrayDF: '#D3DAE0',
  lighterGrayEEE: '#E5EAEE',
  lightestGray: '#EFF2F5',
  lightestGray2: '#F7F9FA',
  faintGray: 'rgba(38, 42, 45, 0.04)',
  white: '#FFFFFF',

  royalBlue: '#1D3F94',
  blue: '#2459C9',
  lightBlue: '#7BA4F0',
  lightestBlue: '#E3ECFD',
  lightestPurple: '#F7F6FD',

  darkGreen: '#05573B',
  green: '#04764E',
  lightGreen: '#BFE6D2',
  lightestGreen: '#D5F0E2',
  lightestGreen2: '#E9F7F0',

  firePink: '#C92254',
  softPink: '#FDE6EC',
  pink: '#F7B6C7',
  errorInputBorder: '#ED537B',
  errorText: '#C92254',

  richYellow: '#F5C542',
  darkGold: '#7A5500',
  lighterYellow: '#FDF0C8',
  lightYellow: '#FBE7A8',
  lightYellow2: '#FFF5D9',
  lightestYellow: '#FFFDE5',
  lightOrange: '#FFD8BC',

  slider: {
    maximumTrackTintColor: '#b3b3b3',
    minimumTrackTintColor: '#3f3f3f',
    thumbTintColor: '#343434',
  },
} as const;

/**
 * Until a font has come, browsers show its stand-in of `public/index.html`. Scripts read the colours here, where there
 * is no `Platform` to ask.
 */
const textFont = (family: string) =>
  process.env.EXPO_OS === 'web' ? `${family}, ${family}-StandIn` : family;

/** Font families by weight. Never set a font weight beside one: browsers would thicken the letters again. */
const fonts = {
  thin: textFont('HKNova-LightNarrow'),
  regular: textFont('HKNova-Narrow'),
  thick: textFont('HKNova-MediumNarrow'),
} as const;

const theme = {colors, fonts} as const;

export default theme;

/** A colour by its palette name, which is how every component takes its colours; only styles hold values. */
export type ColorName = Exclude<keyof typeof colors, 'slider'>;
export type FontWeightName = keyof typeof fonts;

/** Pixels of one spacing unit. Margins, paddings and gaps are given in these units; fractions are fine. */
export const BASE_SPACING_UNIT = 8;

/** The widest that page content and sheets grow in a browser. */
export const mainContentMaxWidth = '600px';
