import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

interface CardWrapperWithShadowProps {
  children?: ReactNode;
  variant: 'fullSize' | 'mini';
}

/** Two views, since one that clips its content would clip its own shadow on phones. */
export const CardWrapperWithShadow = ({children, variant}: CardWrapperWithShadowProps) => (
  <View style={[styles.shadow, styles[variant]]}>
    <View style={[styles.outline, {borderRadius: styles[variant].borderRadius}]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  fullSize: {borderRadius: 16, height: 320, margin: 10, width: 200},
  mini: {borderRadius: 0, height: 40, margin: 0, width: 26},
  outline: {flex: 1, overflow: 'hidden'},
  shadow: {boxShadow: '0px 2px 10px rgba(0, 0, 0, 0.1)'},
});
