import {View} from 'react-native';
import {coverStyles} from './coverStyles';
import type {Cover as CoverType} from './types';

/** The back key stays with the content and the application. */
export const Cover: CoverType = ({children}) => (
  <View accessibilityViewIsModal style={coverStyles.cover}>
    {children}
  </View>
);
