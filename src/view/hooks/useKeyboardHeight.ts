import {useEffect, useState} from 'react';
import {Keyboard, type KeyboardEvent, Platform} from 'react-native';

/** How high the keyboard stands, as the phone counts it; 0 while it is down. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const follow = (newHeight: number, event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      setHeight(newHeight);
    };
    // Only iPhones tell beforehand, so that the page can move along with the keyboard.
    const [shows, hides] =
      Platform.OS === 'ios'
        ? (['keyboardWillShow', 'keyboardWillHide'] as const)
        : (['keyboardDidShow', 'keyboardDidHide'] as const);
    const subscriptions = [
      Keyboard.addListener(shows, event => follow(event.endCoordinates.height, event)),
      Keyboard.addListener(hides, event => follow(0, event)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return height;
}
