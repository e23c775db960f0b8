import {loadAsync} from 'expo-font';

const regular = require('#/view/styles/fonts/HKNova-Narrow.ttf');

/** Texts need them for their size, so phones wait for the fonts before the first screen. */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    // Browsers know this name as a rule of their own; phones need a font for it.
    inherit: regular,
    'HKNova-LightNarrow': require('#/view/styles/fonts/HKNova-LightNarrow.ttf'),
    'HKNova-Narrow': regular,
    'HKNova-MediumNarrow': require('#/view/styles/fonts/HKNova-MediumNarrow.ttf'),
    'MaaxRounded-Medium': require('#/view/styles/fonts/MaaxRounded-Medium.ttf'),
    'tovra-ui-font': require('#/view/styles/fonts/tovra-ui-font.ttf'),
  });
