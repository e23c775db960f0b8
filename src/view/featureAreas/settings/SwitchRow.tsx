import {Toggle} from '#/view/components/fields/Toggle';
import {HeaderLabelText} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {ListRow} from './ListRow';

interface SwitchRowProps {
  isOn: boolean;
  /** In a card of several rows, where the label heads nothing. */
  isPlain?: boolean;
  label: string;
  onPress: () => void;
  testID?: string;
  toggleTestID?: string;
  /** Names the switch in the reports. */
  trigger: string;
  withBorder?: boolean;
}

/** A setting and its switch, which shows what is stored and moves when that has changed. */
export const SwitchRow = ({
  isOn,
  isPlain,
  label,
  onPress,
  testID,
  toggleTestID,
  trigger,
  withBorder,
}: SwitchRowProps) => (
  <ListRow
    label={isPlain ? <Text aria-hidden>{label}</Text> : <HeaderLabelText aria-hidden text={label} />}
    testID={testID}
    value={
      <Toggle
        accessibilityLabel={label}
        active={isOn}
        onPress={onPress}
        testID={toggleTestID}
        tracking={{location: 'settings', trigger}}
      />
    }
    withBorder={withBorder}
  />
);
