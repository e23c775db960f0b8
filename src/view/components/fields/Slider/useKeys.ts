import {type AccessibilityActionEvent, Platform, type ViewProps} from 'react-native';

type Step = number | 'start' | 'end';

interface KeyHandlers {
  /** The step of a large move; a small one is 1. */
  largeStep: number;
  onStep: (step: Step) => void;
  onEnd: () => void;
}

/** Moves the value by the keyboard, or by the gestures of a phone's screen reader; spread the result onto the view. */
export function useKeys({largeStep, onEnd, onStep}: KeyHandlers): ViewProps {
  if (Platform.OS !== 'web') {
    return {
      accessibilityActions: [{name: 'increment'}, {name: 'decrement'}],
      onAccessibilityAction: ({nativeEvent}: AccessibilityActionEvent) => {
        onStep(nativeEvent.actionName === 'increment' ? largeStep : -largeStep);
        onEnd();
      },
    };
  }
  const steps: Record<string, Step> = {
    ArrowDown: -1,
    ArrowLeft: -1,
    ArrowRight: 1,
    ArrowUp: 1,
    End: 'end',
    Home: 'start',
    PageDown: -largeStep,
    PageUp: largeStep,
  };
  return {
    onBlur: onEnd,
    onKeyDown: (event: {key: string; preventDefault: () => void}) => {
      const step = steps[event.key];
      if (step === undefined) return;
      event.preventDefault();
      onStep(step);
    },
    onKeyUp: onEnd,
  } as ViewProps;
}
