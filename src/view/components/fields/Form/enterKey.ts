import {Platform} from 'react-native';

interface KeyEvent {
  key: string;
  shiftKey: boolean;
  target: EventTarget;
  nativeEvent: {isComposing?: boolean};
  preventDefault: () => void;
}

/**
 * Properties of a view that submits at the Enter key of any text field in it. Buttons keep the key for their own
 * action. The key is taken on its way down, since inputs don't let it out again.
 */
export function enterKeyProps(submit: () => void): object | undefined {
  if (Platform.OS !== 'web') return undefined;
  return {
    onKeyDownCapture: (event: KeyEvent) => {
      const isSubmit = event.key === 'Enter' && !event.shiftKey && !event.nativeEvent.isComposing;
      if (!isSubmit || !isTextField(event.target)) return;
      event.preventDefault();
      submit();
    },
  };
}

const NO_TEXT = /^(button|checkbox|file|image|radio|range|reset|submit)$/;

const isTextField = (element: EventTarget) =>
  element instanceof HTMLTextAreaElement ||
  (element instanceof HTMLInputElement && !NO_TEXT.test(element.type));
