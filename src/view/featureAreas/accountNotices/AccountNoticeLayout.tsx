import type {ReactNode} from 'react';
import {Platform, ScrollView, StyleSheet, View, type ViewStyle} from 'react-native';
import {fullSize} from '#/view/components/atoms/FullSizeCenteredView';
import {NotificationToastWrapper} from '#/view/components/atoms/NotificationToast';
import {Pressable, type PressableProps} from '#/view/components/atoms/Pressable';
import {SafeAreaView} from '#/view/components/atoms/SafeAreaView';
import {Text} from '#/view/components/atoms/Text';
import {AnimatedChildrenWrapper} from '#/view/components/ui/AnimatedChildrenWrapper';
import {pixelsOf} from '#/view/styles/pixels';
import theme, {mainContentMaxWidth} from '#/view/styles/theme';

interface AccountNoticeLayoutProps {
  /** Names the whole page, above the notice. */
  header: string;
  /** The headline of the notice. */
  title: string;
  buttons: Pick<PressableProps, 'color' | 'onPress' | 'testID' | 'text' | 'tracking'>[];
  children: ReactNode;
}

/** A notice that takes a whole page, outside the signed-in frame. Its buttons are always in view. */
export const AccountNoticeLayout = ({buttons, children, header, title}: AccountNoticeLayoutProps) => (
  <SafeAreaView>
    <NotificationToastWrapper />
    <View role="banner" style={[styles.band, styles.header]}>
      <View style={styles.column}>
        <Text aria-level={1} accessibilityRole="header" size="large" weight="thick">
          {header}
        </Text>
      </View>
    </View>
    <Page>
      <AnimatedChildrenWrapper useDefaultPadding={false}>
        <View role="main" style={[styles.column, styles.notice]}>
          <Text accessibilityRole="header" size="large" weight="thick">
            {title}
          </Text>
          {children}
        </View>
      </AnimatedChildrenWrapper>
    </Page>
    <View style={[styles.band, styles.foot]}>
      <View style={[styles.column, styles.buttons]}>
        {buttons.map(button => (
          <Pressable fontSize="large" key={button.text} {...button} />
        ))}
      </View>
    </View>
  </SafeAreaView>
);

/** In the browser the window scrolls, and the bands stay at its edges. */
const Page = ({children}: {children: ReactNode}) =>
  Platform.OS === 'web' ? (
    <View style={[fullSize, styles.page]}>{children}</View>
  ) : (
    <ScrollView contentContainerStyle={styles.scrolled} style={styles.page}>
      {children}
    </ScrollView>
  );

const stickyIn = (edge: 'bottom' | 'top') =>
  Platform.OS === 'web' && ({[edge]: 0, position: 'sticky', zIndex: 1} as unknown as ViewStyle);

const styles = StyleSheet.create({
  band: {backgroundColor: theme.colors.white},
  buttons: {gap: 8, paddingVertical: 16},
  column: {
    alignSelf: 'center',
    maxWidth: pixelsOf(mainContentMaxWidth) + 2 * 16,
    paddingHorizontal: 16,
    width: '100%',
  },
  foot: {boxShadow: '0px -1px 2px rgba(0, 0, 0, 0.08)', ...stickyIn('bottom')},
  header: {
    boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.08)',
    height: 60,
    justifyContent: 'center',
    zIndex: 1,
    ...stickyIn('top'),
  },
  notice: {gap: 24, paddingVertical: 24},
  page: {backgroundColor: theme.colors.lightestGray},
  scrolled: {flexGrow: 1},
});
