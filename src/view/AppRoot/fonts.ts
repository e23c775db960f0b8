import {loadAsync} from 'expo-font';

/** Texts need them for their size, so phones wait for the fonts before the first screen. */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    'HKNova-LightNarrow': require('#/view/styles/fonts/HKNova-LightNarrow.ttf'),
    'HKNova-Narrow': require('#/view/styles/fonts/HKNova-Narrow.ttf'),
    'HKNova-MediumNarrow': require('#/view/styles/fonts/HKNova-MediumNarrow.ttf'),
    'MaaxRounded-Medium': require('#/view/styles/fonts/MaaxRounded-Medium.ttf'),
    'tovra-ui-font': require('#/view/styles/fonts/tovra-ui-font.ttf'),
  });
