import type {FontFiles} from './types';

/** The font files by the family name that styles use. They are made by `npm run artwork`. */
export const fontFiles: FontFiles = {
  inherit: require('./HKNova-LightNarrow.ttf'),
  'HKNova-LightNarrow': require('./HKNova-LightNarrow.ttf'),
  'HKNova-Narrow': require('./HKNova-Narrow.ttf'),
  'HKNova-MediumNarrow': require('./HKNova-MediumNarrow.ttf'),
  'MaaxRounded-Medium': require('./MaaxRounded-Medium.ttf'),
  'tovra-ui-font': require('./tovra-ui-font.ttf'),
};
