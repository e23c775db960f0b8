import {type ReactNode, useEffect, useRef} from 'react';
import {Platform, View, type ViewProps} from 'react-native';

interface RadioGroupProps extends ViewProps {
  /** Somewhere in it, controls of role "radio". */
  children?: ReactNode;
  /** How many stand in a row, as the days of a calendar do. */
  columns?: number;
  /** The sheet closes with the choice, so that the arrow keys only lead there. */
  isFinal?: boolean;
}

/** In the browser the Tab key leads to the chosen control alone; the arrow keys choose the others. */
export function RadioGroup({children, columns = 1, isFinal = false, ...props}: RadioGroupProps) {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (Platform.OS !== 'web' || !ref.current) return;
    const radios = radiosIn(ref.current as unknown as HTMLElement);
    const tabStop = radios.find(isChecked) ?? radios.find(isEnabled);
    for (const radio of radios) radio.tabIndex = radio === tabStop ? 0 : -1;
  });

  const chooseByKey = (event: KeyEvent) => {
    const steps: Record<string, number> = {
      ArrowDown: columns,
      ArrowLeft: -1,
      ArrowRight: 1,
      ArrowUp: -columns,
    };
    const step = steps[event.key];
    const radios = radiosIn(event.currentTarget);
    const start = radios.indexOf(event.target);
    if (step === undefined || start < 0) return;
    event.preventDefault();
    let index = start;
    do index += step;
    while (radios[index] && !isEnabled(radios[index]!));
    radios[index]?.focus();
    if (!isFinal) radios[index]?.click();
  };
  return (
    <View {...(Platform.OS === 'web' && {onKeyDown: chooseByKey})} {...props} ref={ref} role="radiogroup">
      {children}
    </View>
  );
}

interface KeyEvent {
  currentTarget: HTMLElement;
  key: string;
  preventDefault: () => void;
  target: HTMLElement;
}

const radiosIn = (group: HTMLElement) => [...group.querySelectorAll<HTMLElement>('[role="radio"]')];
const isChecked = (radio: HTMLElement) => radio.getAttribute('aria-checked') === 'true';
const isEnabled = (radio: HTMLElement) => radio.getAttribute('aria-disabled') !== 'true';
