import {type ReactNode, useEffect, useRef} from 'react';
import {Platform, View, type ViewProps} from 'react-native';

interface ChoiceGroupProps extends ViewProps {
  /** Somewhere in it, the controls to choose from. */
  children?: ReactNode;
  /** How many stand in a row, as the days of a calendar do. */
  columns?: number;
  /** The sheet closes with the choice, so that the arrow keys only lead there. */
  isFinal?: boolean;
}

/** For controls of role "radio". */
export const RadioGroup = (props: ChoiceGroupProps) => (
  <ChoiceGroup {...props} choiceRole="radio" role="radiogroup" />
);

/** For controls of role "tab". */
export const TabList = (props: ChoiceGroupProps) => (
  <ChoiceGroup {...props} choiceRole="tab" role="tablist" />
);

/** In the browser the Tab key leads to the chosen control alone; the arrow keys choose the others. */
function ChoiceGroup({
  children,
  choiceRole,
  columns = 1,
  isFinal = false,
  ...props
}: ChoiceGroupProps & {choiceRole: 'radio' | 'tab'}) {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (Platform.OS !== 'web' || !ref.current) return;
    const choices = choicesIn(ref.current as unknown as HTMLElement, choiceRole);
    const tabStop = choices.find(isChosen) ?? choices.find(isEnabled);
    for (const choice of choices) choice.tabIndex = choice === tabStop ? 0 : -1;
  });

  const chooseByKey = (event: KeyEvent) => {
    const steps: Record<string, number> = {
      ArrowDown: columns,
      ArrowLeft: -1,
      ArrowRight: 1,
      ArrowUp: -columns,
    };
    const step = steps[event.key];
    const choices = choicesIn(event.currentTarget, choiceRole);
    const start = choices.indexOf(event.target);
    if (step === undefined || start < 0) return;
    event.preventDefault();
    let index = start;
    do index += step;
    while (choices[index] && !isEnabled(choices[index]!));
    choices[index]?.focus();
    if (!isFinal) choices[index]?.click();
  };
  return (
    <View {...(Platform.OS === 'web' && {onKeyDown: chooseByKey})} {...props} ref={ref}>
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

const choicesIn = (group: HTMLElement, role: string) => [
  ...group.querySelectorAll<HTMLElement>(`[role="${role}"]`),
];
const isChosen = (choice: HTMLElement) =>
  choice.getAttribute('aria-checked') === 'true' || choice.getAttribute('aria-selected') === 'true';
const isEnabled = (choice: HTMLElement) => choice.getAttribute('aria-disabled') !== 'true';
