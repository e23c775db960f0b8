import type {FontSource} from 'expo-font';

type FontFamily =
  | 'inherit'
  | 'HKNova-LightNarrow'
  | 'HKNova-Narrow'
  | 'HKNova-MediumNarrow'
  | 'MaaxRounded-Medium'
  | 'tovra-ui-font';

export type FontFiles = Readonly<Record<FontFamily, FontSource>>;
