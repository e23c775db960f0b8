import {ScrollView} from 'react-native';
import type {PageProps} from './types';

/** Holds a page that may be higher than the screen. */
export const Page = ({children, style}: PageProps) => (
  <ScrollView
    alwaysBounceVertical={false}
    automaticallyAdjustKeyboardInsets
    contentContainerStyle={style}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
  >
    {children}
  </ScrollView>
);
