import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

/** Whether the on-screen keyboard is up. Browsers don't tell, so there it stays false. */
export function useKeyboardVisibility(): boolean {
  const [isVisible, setVisible] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setVisible(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isVisible;
}
