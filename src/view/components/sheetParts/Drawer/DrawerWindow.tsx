/*
 * Draws a panel with a cancel and a confirm button at the bottom of the window, over a scrim. The
 * parent owns the open state: the buttons only call back, and the panel moves when `isOpen`
 * changes. Closing takes two steps: `isOpen` turns false and the panel goes down, then `onHidden`
 * reports that it is gone. The parent has to keep the window mounted between the two, or the way
 * down is cut short.
 */
import type {ReactNode} from 'react';
import {Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {copy} from '#/copy/copy';
import {Touchable} from '#/view/components/buttons/Touchable';
import {useSafeAreaInsets} from '#/view/components/layout/safeArea';
import {Text} from '#/view/components/text/Text';
import {pageInset} from '#/view/styles/pageInset';
import theme from '#/view/styles/theme';
import {ModalScrim} from '../Modal/ModalScrim';
import {useDialog} from '../Modal/useDialog';
import {DRAWER_HEADER_HEIGHT, DRAWER_HEIGHT} from './constants';
import {SlidingPanel} from './SlidingPanel';

export interface DrawerWindowProps {
  /** What is chosen here, for screen readers. */
  accessibilityLabel?: string;
  /** Stands under the two buttons; new at each opening. */
  children?: ReactNode;
  /**
   * While false, the content is still drawn for the way down, but it is inert and takes no
   * touches.
   */
  isOpen: boolean;
  /** Called by the button, the back key and Escape. */
  onCancel: () => void;
  /**
   * Does not close the window by itself: the parent has to set `isOpen` to false.
   */
  onConfirm: () => void;
  /** Called once the panel has gone down. */
  onHidden: () => void;
}

/** The panel over the dimmed application. It can be used only while it is open, not on its way down. */
export function DrawerWindow({
  accessibilityLabel,
  children,
  isOpen,
  onCancel,
  onConfirm,
  onHidden,
}: DrawerWindowProps) {
  // Once closing has begun there is no callback to run, so the back key or Escape cannot cancel a
  // second time.
  const dialog = useDialog(isOpen ? onCancel : undefined);
  // The inset is added to the panel's height and taken up again by its padding. With an inset of
  // 34 the panel is 34 taller, and the header and children keep `DRAWER_HEIGHT` for themselves.
  const {bottom} = useSafeAreaInsets();
  // The scrim comes before the column and so lies beneath it.
  return (
    <View {...dialog} accessibilityLabel={accessibilityLabel} style={styles.window}>
      <ModalScrim visible={isOpen} />
      <View {...(!isOpen && {inert: true})} style={[styles.column, !isOpen && styles.leaving]}>
        <SlidingPanel
          height={DRAWER_HEIGHT + bottom}
          isOpen={isOpen}
          onHidden={onHidden}
          style={[styles.panel, {paddingBottom: bottom}]}
        >
          <View style={styles.header}>
            <Touchable onPress={onCancel} style={styles.button} testID="drawer-cancel">
              <Text weight="thick">{copy.cancel}</Text>
            </Touchable>
            <Touchable onPress={onConfirm} style={[styles.button, styles.done]} testID="drawer-done">
              <Text color="white" weight="thick">
                {copy.done}
              </Text>
            </Touchable>
          </View>
          {children}
        </SlidingPanel>
      </View>
    </View>
  );
}

/**
 * `box-none` lets touches beside the panel through to the scrim, while the panel still takes its
 * own. `leaving` follows `column` in the style list, so its `none` wins and shuts off the panel as
 * well.
 */
const styles = StyleSheet.create({
  button: {borderRadius: 8, height: 44, justifyContent: 'center', paddingHorizontal: 16},
  column: {
    flex: 1,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
    ...(Platform.OS === 'web' && pageInset),
  },
  done: {backgroundColor: theme.colors.blue},
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: DRAWER_HEADER_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  leaving: {pointerEvents: 'none'},
  panel: {
    backgroundColor: theme.colors.white,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    width: '100%',
    ...(Platform.OS === 'web' && {alignSelf: 'center', maxWidth: 600}),
  },
  window: {
    ...StyleSheet.absoluteFill,
    ...(Platform.OS === 'web' && ({outlineStyle: 'none', position: 'fixed'} as unknown as ViewStyle)),
    zIndex: 9,
  },
});
