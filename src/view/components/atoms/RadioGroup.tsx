import {type ReactNode, useEffect, useRef} from 'react';
import {Platform, type StyleProp, View, type ViewStyle} from 'react-native';

interface RadioGroupProps {
  /** What is chosen here, for screen readers. */
  accessibilityLabel?: string;
  /** Somewhere in it, controls of role "radio". */
  children?: ReactNode;
  /** How many stand in a row, as the days of a calendar do. */
  columns?: number;
  style?: StyleProp<ViewStyle>;
}

/** In the browser the Tab key leads to the chosen control alone; the arrow keys choose the others. */
export function RadioGroup({accessibilityLabel, children, columns = 1, style}: RadioGroupProps) {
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
    do index = (index + step + radios.length) % radios.length;
    while (index !== start && !isEnabled(radios[index]!));
    radios[index]?.focus();
    radios[index]?.click();
  };
  return (
    <View
      {...(Platform.OS === 'web' && {onKeyDown: chooseByKey})}
      accessibilityLabel={accessibilityLabel}
      ref={ref}
      role="radiogroup"
      style={style}
    >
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
