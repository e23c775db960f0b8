import {type ReactNode, useEffect, useEffectEvent, useState} from 'react';
import {Animated, Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {copy} from '#/copy/copy';
import isNative from '#/view/styles/isNative';
import {isMotionReduced} from '#/view/styles/motion';
import {pageInset} from '#/view/styles/pageInset';
import theme from '#/view/styles/theme';
import {ModalScrim} from '../Modal/ModalScrim';
import {useDialog} from '../Modal/useDialog';
import {Text} from '../Text';
import {Touchable} from '../Touchable';
import {DRAWER_HEADER_HEIGHT, DRAWER_HEIGHT} from './constants';

export interface DrawerWindowProps {
  /** What is chosen here, for screen readers. */
  accessibilityLabel?: string;
  /** Stands under the two buttons; new at each opening. */
  children?: ReactNode;
  isOpen: boolean;
  /** Called by the button, the back key and Escape. */
  onCancel: () => void;
  onConfirm: () => void;
  /** Called once the panel has gone down. */
  onHidden: () => void;
}

const SLIDE_MS = 250;

/** The panel over the dimmed application. It can be used only while it is open, not on its way down. */
export function DrawerWindow({
  accessibilityLabel,
  children,
  isOpen,
  onCancel,
  onConfirm,
  onHidden,
}: DrawerWindowProps) {
  const dialog = useDialog(isOpen ? onCancel : undefined);
  const [translateY] = useState(() => new Animated.Value(DRAWER_HEIGHT));
  const hide = useEffectEvent(onHidden);
  useEffect(() => {
    const duration = isMotionReduced() ? 0 : SLIDE_MS;
    const toValue = isOpen ? 0 : DRAWER_HEIGHT;
    const slide = Animated.timing(translateY, {duration, toValue, useNativeDriver: isNative});
    slide.start(({finished}) => {
      if (finished && !isOpen) hide();
    });
    return () => slide.stop();
  }, [isOpen, translateY]);

  return (
    <View {...dialog} accessibilityLabel={accessibilityLabel} style={styles.window}>
      <ModalScrim visible={isOpen} />
      <View {...(!isOpen && {inert: true})} style={[styles.column, !isOpen && styles.leaving]}>
        <Animated.View style={[styles.panel, {transform: [{translateY}]}]}>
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
        </Animated.View>
      </View>
    </View>
  );
}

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
    height: DRAWER_HEIGHT,
    width: '100%',
    ...(Platform.OS === 'web' && {alignSelf: 'center', maxWidth: 600}),
  },
  window: {
    ...StyleSheet.absoluteFill,
    ...(Platform.OS === 'web' && ({outlineStyle: 'none', position: 'fixed'} as unknown as ViewStyle)),
    zIndex: 9,
  },
});
