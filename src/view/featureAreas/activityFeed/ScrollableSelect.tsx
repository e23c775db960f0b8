import {Platform, ScrollView, StyleSheet, View} from 'react-native';
import {LoadingBar} from '#/view/components/atoms/LoadingBar';
import {Text} from '#/view/components/atoms/Text';
import {Touchable} from '#/view/components/atoms/Touchable';
import useHover from '#/view/hooks/useHover';
import theme, {BASE_SPACING_UNIT} from '#/view/styles/theme';

interface ScrollableSelectProps<Value extends string> {
  activeOption: Value;
  loading?: boolean;
  onChange: (value: Value) => void;
  options: readonly {label: string; value: Value}[];
}

/** A row of choices that scrolls sideways where it has no room. */
export function ScrollableSelect<Value extends string>({
  activeOption,
  loading = false,
  onChange,
  options,
}: ScrollableSelectProps<Value>) {
  if (loading) {
    return (
      <View style={styles.loading}>
        <LoadingBar borderRadius={8} fullWidth height={48} />
      </View>
    );
  }
  return (
    <ScrollView
      contentContainerStyle={styles.options}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
    >
      {options.map(({label, value}) => (
        <SelectableOption
          isActive={value === activeOption}
          key={value}
          label={label}
          onPress={() => onChange(value)}
        />
      ))}
    </ScrollView>
  );
}

interface SelectableOptionProps {
  isActive: boolean;
  label: string;
  onPress: () => void;
}

function SelectableOption({isActive, label, onPress}: SelectableOptionProps) {
  const {hovered, ...hoverHandlers} = useHover();
  return (
    <Touchable
      {...(Platform.OS === 'web' && hoverHandlers)}
      accessibilityRole="tab"
      accessibilityState={{selected: isActive}}
      hitSlop={2}
      onPress={onPress}
      style={[styles.option, isActive && styles.active]}
    >
      <Text color={isActive ? 'darkGray' : hovered ? 'gray' : 'lightGray'} weight="thick">
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  active: {borderColor: theme.colors.lighterGray},
  loading: {padding: BASE_SPACING_UNIT},
  option: {
    borderColor: 'transparent',
    borderRadius: 25,
    borderWidth: 2,
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  options: {
    gap: BASE_SPACING_UNIT,
    paddingHorizontal: 2 * BASE_SPACING_UNIT,
    paddingVertical: BASE_SPACING_UNIT,
  },
  scroller: {borderBottomColor: theme.colors.lightestGray, borderBottomWidth: 2, width: '100%'},
});
