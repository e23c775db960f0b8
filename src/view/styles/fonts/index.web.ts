import type {FontFiles} from './types';

/** The same fonts for the browser, where they weigh a third. */
export const fontFiles: FontFiles = {
  inherit: require('./HKNova-LightNarrow.woff2'),
  'HKNova-LightNarrow': require('./HKNova-LightNarrow.woff2'),
  'HKNova-Narrow': require('./HKNova-Narrow.woff2'),
  'HKNova-MediumNarrow': require('./HKNova-MediumNarrow.woff2'),
  'MaaxRounded-Medium': require('./MaaxRounded-Medium.woff2'),
  'tovra-ui-font': require('./tovra-ui-font.woff2'),
};
