import type {ReactNode} from 'react';
import {Platform, StyleSheet, View, type ViewProps, type ViewStyle} from 'react-native';
import {FieldScroller} from '#/view/components/layout/FieldScroller';
import {fullSize} from '#/view/components/layout/FullSizeCenteredView';
import {SafeAreaView} from '#/view/components/layout/SafeAreaView';
import {NotificationToastWrapper} from '#/view/components/notices/NotificationToast';
import {useFocusOnNewPage} from '#/view/hooks/useFocusOnNewPage';
import {pixelsOf} from '#/view/styles/pixels';
import theme, {mainContentMaxWidth} from '#/view/styles/theme';

interface BandedPageProps {
  children: ReactNode;
  /** The buttons, which are always in view. */
  foot: ReactNode;
  /** Stays in view too. */
  header: ReactNode;
  /** What screen readers call the page. */
  name: string;
  /** The part of the page that shows, if it has several. The focus follows it. */
  step?: string;
}

/** A page outside the signed-in frame that asks something of the member: its content lies between two white bands. */
export const BandedPage = ({children, foot, header, name, step}: BandedPageProps) => (
  <SafeAreaView>
    <View {...stickyBar} role="banner" style={[styles.band, styles.header]}>
      {header}
      <NotificationToastWrapper style={styles.toast} />
    </View>
    <Page name={name} step={step}>
      {children}
    </Page>
    <View {...stickyBar} role="contentinfo" style={[styles.band, styles.foot]}>
      {foot}
    </View>
  </SafeAreaView>
);

/** Keeps the content of a band, or of the page, to the width of other pages. */
export const PageColumn = ({style, ...props}: ViewProps) => (
  <View {...props} style={[styles.column, style]} />
);

/** In the browser the window scrolls, and the bands stay at its edges. */
function Page({children, name, step = name}: Pick<BandedPageProps, 'children' | 'name' | 'step'>) {
  const page = useFocusOnNewPage(step);
  return Platform.OS === 'web' ? (
    <View aria-label={name} ref={page} role="main" style={[fullSize, styles.page]} tabIndex={-1}>
      {children}
    </View>
  ) : (
    <FieldScroller contentContainerStyle={styles.scrolled} style={styles.page}>
      {children}
    </FieldScroller>
  );
}

/** Marks it for the rules of the page. */
const stickyBar = Platform.OS === 'web' && {dataSet: {bar: 'sticky'}};

const stickyIn = (edge: 'bottom' | 'top') =>
  Platform.OS === 'web' && ({[edge]: 0, position: 'sticky', zIndex: 1} as unknown as ViewStyle);

const styles = StyleSheet.create({
  band: {backgroundColor: theme.colors.white},
  column: {
    alignSelf: 'center',
    maxWidth: pixelsOf(mainContentMaxWidth) + 2 * 16,
    paddingHorizontal: 16,
    width: '100%',
  },
  foot: {boxShadow: '0px -1px 2px rgba(0, 0, 0, 0.08)', ...stickyIn('bottom')},
  header: {boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.08)', zIndex: 1, ...stickyIn('top')},
  page: {backgroundColor: theme.colors.lightestGray, outlineWidth: 0},
  scrolled: {flexGrow: 1},
  toast: Platform.OS === 'web' ? {position: 'absolute', top: '100%'} : {},
});
