import {useEffect, useRef, useSyncExternalStore} from 'react';
import {type GestureResponderEvent, Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {isSheetOpen} from '#/services/openSheets';
import {keepFocus} from './keepFocus';

/** Pixels from the corner of the window. */
interface Place {
  x: number;
  y: number;
}

interface Press extends Place {
  control: unknown;
  /** Milliseconds, as of `Date.now`. */
  time: number;
}

interface CoveredPlace extends Place {
  /** Only against the second half of a double press. */
  isBrief?: boolean;
}

/** How far a second tap lands from the first. */
const REACH = 24;
const STILL_MS = 1000;
/** In a sheet, what matters is held back by itself: see `useHold`. */
const DOUBLE_PRESS_MS = 500;

let lastPress: Press | undefined;

/** The last control that a finger or pointer has pressed, which may have gone since. */
export const lastPressedControl = () => lastPress?.control;

/** Outside React's state, which could come too late for the second half of a double press. */
let covered: CoveredPlace | undefined;
let draw = () => {};
function cover(place: CoveredPlace | undefined) {
  covered = place;
  draw();
}

/**
 * For whatever brings something new under a finger that has just pressed: a second tap there was not meant for it.
 * Controls that go with their own press do so by themselves. A control that is there to be pressed several times in a
 * row, such as "Skip", is named, and can soon be pressed again.
 */
export function coverLastPress(repeated?: unknown) {
  if (lastPress) cover({...lastPress, isBrief: lastPress.control === repeated});
}

/** For what goes by itself, as a sheet does with a quick answer: the tap after that was still meant for it. */
export function coverRecentPress() {
  if (lastPress && Date.now() - lastPress.time < STILL_MS) coverLastPress();
}

/** Wraps what a control does when pressed. */
export function useCoverOncePressed(onPress: (event: GestureResponderEvent) => unknown) {
  const ownPress = useRef<Press>(undefined);
  useEffect(
    () => () => {
      if (ownPress.current && ownPress.current === lastPress) coverLastPress();
    },
    [],
  );
  return (event: GestureResponderEvent) => {
    lastPress = ownPress.current = pressOf(event);
    return onPress(event);
  };
}

/** Lies over the place of the last press for as long as `coverLastPress` asks. A press on it starts that time anew. */
export function PressCover() {
  const place = useSyncExternalStore(subscribe, getCovered, getCovered);
  useEffect(() => {
    if (!place) return undefined;
    const isBrief = place.isBrief || isSheetOpen();
    const timer = setTimeout(() => cover(undefined), isBrief ? DOUBLE_PRESS_MS : STILL_MS);
    return () => clearTimeout(timer);
  }, [place]);

  if (!place) return null;
  return (
    <View
      {...keepFocus}
      onStartShouldSetResponder={() => {
        cover({...place});
        return true;
      }}
      style={[styles.cover, {left: place.x - REACH, top: place.y - REACH}]}
      testID="press-cover"
    />
  );
}

const getCovered = () => covered;
function subscribe(listener: () => void) {
  draw = listener;
  return () => {
    draw = () => {};
  };
}

type PressEvent = Pick<GestureResponderEvent, 'currentTarget'> & {nativeEvent?: object};

/** Browsers know the window's corner by other names. Keys and screen readers press without a place. */
function pressOf({currentTarget: control, nativeEvent = {}}: PressEvent): Press | undefined {
  const {clientX, clientY, pageX, pageY} = nativeEvent as Partial<MouseEvent>;
  const [x, y] = Platform.OS === 'web' ? [clientX, clientY] : [pageX, pageY];
  return x && y ? {control, time: Date.now(), x, y} : undefined;
}

const styles = StyleSheet.create({
  cover: {
    height: 2 * REACH,
    position: 'absolute',
    width: 2 * REACH,
    zIndex: 10,
    ...(Platform.OS === 'web' && ({position: 'fixed', touchAction: 'manipulation'} as unknown as ViewStyle)),
  },
});
