import {useEffect, useEffectEvent, useId, useRef, useState} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {hapticTick} from '#/view/components/press/hapticTick';
import {DRAWER_HEADER_HEIGHT, DRAWER_HEIGHT} from '#/view/components/sheetParts/Drawer/constants';
import isWeb from '#/view/styles/isWeb';
import theme from '#/view/styles/theme';
import {PickerRow} from './PickerRow';
import {PICKER_ROW_HEIGHT, pickByKey} from './pickerRows';
import type {SelectOption} from './types';

interface DrawerPickerProps {
  accessibilityLabel?: string;
  options: readonly SelectOption[];
  /** The value to start with. When it is empty or no option, the band starts on an empty row above them. */
  selectedValue: string;
  /** Gets the value under the band whenever another one comes there. */
  onChange: (value: string) => void;
  /** Called by the Enter key. */
  onConfirm?: () => void;
}

/** A list that is scrolled until the wanted option lies under the band. */
export function DrawerPicker({
  accessibilityLabel,
  onChange,
  onConfirm,
  options,
  selectedValue,
}: DrawerPickerProps) {
  const id = useId();
  const list = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  /** The row that the list is being moved to. Those that pass by on the way are not picked. */
  const target = useRef<number | null>(null);
  const [start] = useState(() => options.findIndex(({value}) => value && value === selectedValue));
  const [index, setIndex] = useState(start);
  const emptyRows = start < 0 ? 1 : 0;

  const scrollTo = (row: number, animated: boolean) =>
    scroller.current?.scrollTo({animated, y: (row + emptyRows) * PICKER_ROW_HEIGHT});
  const pick = (row: number) => {
    setIndex(row);
    onChange(options[row]?.value ?? selectedValue);
  };
  const choose = (row: number) => {
    target.current = row === index ? null : row;
    scrollTo(row, true);
    pick(row);
  };
  const follow = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const row = Math.round(nativeEvent.contentOffset.y / PICKER_ROW_HEIGHT) - emptyRows;
    if (target.current !== null) {
      if (row === target.current) target.current = null;
      return;
    }
    if (row === index || row < -emptyRows || row >= options.length) return;
    hapticTick();
    pick(row);
  };
  const takeOver = () => {
    target.current = null;
  };

  const open = useEffectEvent(() => {
    target.current = start > 0 ? start : null;
    scrollTo(start, false);
    // The drawer is still on its way up, and the browser would scroll to where it comes from.
    if (Platform.OS === 'web') (list.current as unknown as HTMLElement | null)?.focus({preventScroll: true});
  });
  useEffect(() => {
    const frame = requestAnimationFrame(open);
    return () => cancelAnimationFrame(frame);
  }, []);

  const takeKey = (event: {key: string; preventDefault: () => void}) => {
    if (event.key === 'Enter') return onConfirm?.();
    const row = pickByKey(event.key, options, index);
    if (row === undefined) return;
    event.preventDefault();
    choose(row);
  };
  const webProps = Platform.OS === 'web' && {
    'aria-activedescendant': index < 0 ? undefined : `${id}${index}`,
    'aria-label': accessibilityLabel,
    onKeyDown: takeKey,
    role: 'listbox' as 'list',
    tabIndex: 0 as const,
  };
  return (
    <View {...webProps} ref={list} style={styles.list}>
      <ScrollView
        decelerationRate="fast"
        nestedScrollEnabled
        onScroll={follow}
        onScrollBeginDrag={takeOver}
        ref={scroller}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={PICKER_ROW_HEIGHT}
        {...(Platform.OS === 'web' && {
          onTouchStart: takeOver,
          onWheel: takeOver,
          role: 'group',
          tabIndex: -1,
        })}
        style={styles.scroller}
      >
        <View style={[styles.start, {height: (1 + emptyRows) * PICKER_ROW_HEIGHT}]} />
        {options.map(({label, value}, row) => (
          <PickerRow
            id={`${id}${row}`}
            isPicked={row === index}
            key={`picker-option-${label}-${value}`}
            label={label}
            onPress={() => choose(row)}
          />
        ))}
        <View style={styles.end} />
      </ScrollView>
      <View style={styles.band} />
    </View>
  );
}

const LIST_HEIGHT = DRAWER_HEIGHT - DRAWER_HEADER_HEIGHT;

const styles = StyleSheet.create({
  band: {
    borderBottomWidth: 1,
    borderColor: theme.colors.lightGray,
    borderTopWidth: 1,
    height: PICKER_ROW_HEIGHT,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
    top: PICKER_ROW_HEIGHT,
  },
  /** Lets the last row come up to the band. */
  end: {height: LIST_HEIGHT - 2 * PICKER_ROW_HEIGHT},
  list: {height: LIST_HEIGHT, ...(isWeb && ({outlineOffset: -2} as ViewStyle))},
  scroller: isWeb ? ({scrollSnapType: 'y mandatory'} as ViewStyle) : {},
  start: isWeb ? ({scrollSnapAlign: 'start'} as ViewStyle) : {},
});
