import {type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, StyleSheet} from 'react-native';
import {FieldScroller} from '#/view/components/layout/FieldScroller';
import {ScrollLockContext} from '#/view/components/layout/ScrollLockContext';
import {pageScrolled} from '#/view/components/layout/WindowedRows/pageScroll';
import theme from '#/view/styles/theme';

interface PreserveScrollPositionProps {
  children?: ReactNode;
  /** Where the page was left, in pixels from its top. */
  position: number;
  routeKey?: string;
  setRef: (scroller: ScrollView | null) => void;
  setScrollPosition: (position: number) => void;
}

/** Scrolls the page of a phone, and returns to where the member had left it. */
export function PreserveScrollPosition({
  children,
  position,
  routeKey,
  setRef,
  setScrollPosition,
}: PreserveScrollPositionProps) {
  const scroller = useRef<ScrollView>(null);
  const [isScrollLocked, setScrollLock] = useState(false);

  const openPage = useEffectEvent(() => {
    setRef(scroller.current);
    // The new page has to be laid out before it can be scrolled.
    return setTimeout(() => scroller.current?.scrollTo({animated: false, x: 0, y: position}), 0);
  });
  useEffect(() => {
    const timer = openPage();
    return () => clearTimeout(timer);
  }, [routeKey]);

  const remember = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
    setScrollPosition(nativeEvent.contentOffset.y);
  return (
    <ScrollLockContext value={{isScrollLocked, setScrollLock}}>
      <FieldScroller
        contentContainerStyle={styles.content}
        onMomentumScrollEnd={remember}
        onScroll={pageScrolled}
        onScrollEndDrag={remember}
        ref={scroller}
        scrollEnabled={!isScrollLocked}
        scrollEventThrottle={100}
        style={styles.page}
      >
        {children}
      </FieldScroller>
    </ScrollLockContext>
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, paddingBottom: 50, paddingTop: 20},
  page: {backgroundColor: theme.colors.lightestGray, width: '100%'},
});
