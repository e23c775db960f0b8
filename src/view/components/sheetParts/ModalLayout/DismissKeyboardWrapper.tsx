import {type ReactNode, useEffect} from 'react';
import {Keyboard, Platform, TouchableWithoutFeedback, View} from 'react-native';

/** Around the form of a sheet: on phones a tap beside its controls puts the keyboard away. */
export function DismissKeyboardWrapper({children}: {children?: ReactNode}) {
  useEffect(() => {
    if (Platform.OS !== 'ios') return undefined;
    // A keyboard that the page left open would cover the sheet.
    const timer = setTimeout(Keyboard.dismiss, 1);
    return () => clearTimeout(timer);
  }, []);

  const content = <View>{children}</View>;
  if (Platform.OS === 'web') return content;
  return (
    <TouchableWithoutFeedback accessible={false} onPress={Keyboard.dismiss}>
      {content}
    </TouchableWithoutFeedback>
  );
}
