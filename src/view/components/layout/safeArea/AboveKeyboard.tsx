import type {ReactNode} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';
import {useKeyboardHeight} from '#/view/hooks/useKeyboardHeight';

/** The whole application ends where the keyboard of a phone begins, so that nobody types unseen. */
export function AboveKeyboard({children}: {children: ReactNode}) {
  const insets = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const isKeyboardUp = keyboardHeight > 0;
  // Android doesn't count the part of the keyboard that lies over the system's own bar.
  const barHeight = Platform.OS === 'android' && isKeyboardUp ? insets.bottom : 0;
  return (
    <SafeAreaInsetsContext value={isKeyboardUp ? {...insets, bottom: 0} : insets}>
      <View style={[styles.application, {marginBottom: keyboardHeight + barHeight}]}>{children}</View>
    </SafeAreaInsetsContext>
  );
}

const styles = StyleSheet.create({application: {flex: 1}});
