import type {ReactNode} from 'react';
import {Platform, ScrollView, StyleSheet} from 'react-native';
import {pixelsOf} from '#/view/styles/pixels';
import {mainContentMaxWidth} from '#/view/styles/theme';

/** Scrolls a page's content; short content still fills the page. */
export const ChildrenScrollWrapper = ({children}: {children?: ReactNode}) => (
  <ScrollView
    alwaysBounceVertical
    contentContainerStyle={Platform.OS === 'web' ? styles.webContent : styles.phoneContent}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    style={styles.page}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: {flex: 1, maxWidth: pixelsOf(mainContentMaxWidth), width: '100%'},
  phoneContent: {minHeight: '100%'},
  webContent: {flex: 1},
});
