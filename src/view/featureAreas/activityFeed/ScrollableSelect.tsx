/*
 * Shows a set of choices as tabs in one scrolling row, with the active value owned by the parent.
 * Each pill reports its place when it is laid out; a press passes the value up and then uses that
 * place to bring the pill into view. While loading, a bar stands in for the whole row.
 */
import {useRef} from 'react';
import {Platform, ScrollView, StyleSheet, View} from 'react-native';
import {TabList} from '#/view/components/buttons/RadioGroup';
import {Touchable, type TouchableProps} from '#/view/components/buttons/Touchable';
import {LoadingBar} from '#/view/components/rows/LoadingBar';
import {Text} from '#/view/components/text/Text';
import useHover from '#/view/hooks/useHover';
import {useReducedMotion} from '#/view/styles/motion';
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
  const scroller = useRef<ScrollView>(null);
  // Where each pill begins, by value. Kept in a ref, as it is read only on a press and a change
  // needs no new render. A pill that has not been laid out has no entry and counts as 0.
  const positions = useRef<Partial<Record<Value, number>>>({});
  const isStill = useReducedMotion();
  // Stands below the hooks, which must run in the same order on each render, loading or not.
  if (loading) {
    return (
      <View style={styles.loading}>
        <LoadingBar borderRadius={8} fullWidth height={48} />
      </View>
    );
  }
  const choose = (value: Value) => {
    // Called for the active pill too, so a repeated press reaches the parent again. The row then
    // scrolls to 72 short of the pill: one that begins at 300 is brought to 228.
    onChange(value);
    // The edge of a narrow window may have cut its label off.
    scroller.current?.scrollTo({animated: !isStill, x: (positions.current[value] ?? 0) - ROOM_BEFORE_CHOICE});
  };
  return (
    <TabList>
      <ScrollView
        contentContainerStyle={styles.options}
        horizontal
        ref={scroller}
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
      >
        {options.map(({label, value}) => (
          <SelectableOption
            isActive={value === activeOption}
            key={value}
            label={label}
            onLayout={({nativeEvent}) => {
              // Measured from the parent and not from the screen, so scrolling does not change it.
              positions.current[value] = nativeEvent.layout.x;
            }}
            onPress={() => choose(value)}
          />
        ))}
      </ScrollView>
    </TabList>
  );
}

/** Shows that there are choices before this one too. */
const ROOM_BEFORE_CHOICE = 72;

interface SelectableOptionProps extends Pick<TouchableProps, 'onLayout' | 'onPress'> {
  isActive: boolean;
  label: string;
}

function SelectableOption({isActive, label, ...handlers}: SelectableOptionProps) {
  // Hover handlers are attached on the web only; elsewhere the spread of false adds nothing. For
  // the label's colour, being active goes before being hovered.
  const {hovered, ...hoverHandlers} = useHover();
  return (
    <Touchable
      {...(Platform.OS === 'web' && hoverHandlers)}
      {...handlers}
      accessibilityRole="tab"
      accessibilityState={{selected: isActive}}
      hitSlop={4}
      style={[styles.option, isActive && styles.active]}
    >
      <Text color={isActive ? 'darkGray' : hovered ? 'gray' : 'lightGray'} weight="thick">
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * An inactive pill has a transparent border as wide as the active one's, so choosing it neither
 * changes its size nor shifts its neighbours. In a wide card, flexGrow and space-between spread
 * the pills out; in a narrow one, the gap of 7 remains and the row scrolls.
 */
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
  /** The first pill stands at the card's inner edge, and so does the last label: then a full-width card holds all. */
  options: {
    flexGrow: 1,
    gap: 7,
    justifyContent: 'space-between',
    paddingLeft: 2 * BASE_SPACING_UNIT,
    paddingRight: 2,
    paddingVertical: BASE_SPACING_UNIT,
  },
  scroller: {borderBottomColor: theme.colors.lightestGray, borderBottomWidth: 2, width: '100%'},
});
