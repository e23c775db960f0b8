import {type ReactNode, useEffect, useRef} from 'react';
import {AccessibilityInfo, Platform, StyleSheet, View, type ViewStyle} from 'react-native';

interface FormStepProps {
  children: ReactNode;
  /** The member has come here from another step. */
  isEntered: boolean;
  name: string;
}

/** The controls of one step. They stand above the button that leads to them, so keyboards and screen readers are led there. */
export function FormStep({children, isEntered, name}: FormStepProps) {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (!isEntered) return;
    if (Platform.OS === 'web') (ref.current as unknown as HTMLElement).focus({preventScroll: true});
    else AccessibilityInfo.announceForAccessibility(name);
  }, [isEntered, name]);
  return (
    <View
      {...(Platform.OS === 'web' && {'aria-label': name, role: 'group', style: styles.step, tabIndex: -1})}
      ref={ref}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({step: {outlineStyle: 'none'} as unknown as ViewStyle});
