import {useRef} from 'react';
import type {GestureResponderEvent, LayoutChangeEvent, ViewProps} from 'react-native';
import {ifMeant} from '#/view/components/press/unmeantPresses';
import {THUMB_SIZE, TOUCH_HEIGHT} from './constants';

interface DragHandlers {
  isEnabled: boolean;
  /** Where the thumb stands, from 0 to 1; so are the places that the handlers get. */
  share: number;
  /** The track was pressed beside the thumb. */
  onPressTrack: (share: number) => void;
  onStart: () => void;
  onMove: (share: number) => void;
  /** A press or a slide is over, also when the system took the gesture away. */
  onEnd: (isSlide: boolean) => void;
}

/** Moves of fewer pixels still count as a press. */
const STILL_A_PRESS = 4;

/**
 * Follows a finger or pointer along the track; spread the result onto the view. Nothing happens before it lets go
 * or moves sideways: whoever scrolls the page from here must not change an amount.
 */
export function useDrag({isEnabled, onEnd, onMove, onPressTrack, onStart, share}: DragHandlers): ViewProps {
  const width = useRef(0);
  const drag = useRef({isOnThumb: false, isPress: false, isSliding: false, offset: 0, pageX: 0, pageY: 0});

  const shareAt = (pageX: number) => {
    const way = width.current - THUMB_SIZE;
    const distance = pageX + drag.current.offset - THUMB_SIZE / 2;
    return way > 0 ? Math.min(1, Math.max(0, distance / way)) : 0;
  };
  const grant = ({nativeEvent: {locationX, pageX, pageY}}: GestureResponderEvent) => {
    const thumbX = THUMB_SIZE / 2 + share * (width.current - THUMB_SIZE);
    const isOnThumb = Math.abs(locationX - thumbX) <= TOUCH_HEIGHT / 2;
    // A thumb that is taken at its edge does not jump.
    const offset = (isOnThumb ? thumbX : locationX) - pageX;
    drag.current = {isOnThumb, isPress: true, isSliding: false, offset, pageX, pageY};
  };
  const move = ({nativeEvent: {pageX, pageY}}: GestureResponderEvent) => {
    const start = drag.current;
    if (!start.isSliding) {
      const sideways = Math.abs(pageX - start.pageX);
      const upOrDown = Math.abs(pageY - start.pageY);
      if (Math.max(sideways, upOrDown) >= STILL_A_PRESS) start.isPress = false;
      if (start.isPress || sideways < upOrDown) return;
      start.isSliding = true;
      onStart();
      if (!start.isOnThumb) onPressTrack(shareAt(start.pageX));
    }
    onMove(shareAt(pageX));
  };
  const release = (event: GestureResponderEvent) => {
    const {isOnThumb, isPress, isSliding, pageX} = drag.current;
    if (isPress && !isOnThumb) ifMeant(() => onPressTrack(shareAt(pageX)))(event);
    onEnd(isSliding);
  };
  return {
    onLayout: ({nativeEvent}: LayoutChangeEvent) => {
      width.current = nativeEvent.layout.width;
    },
    onResponderGrant: grant,
    onResponderMove: move,
    onResponderRelease: release,
    onResponderTerminate: () => onEnd(drag.current.isSliding),
    onResponderTerminationRequest: () => !drag.current.isSliding,
    onStartShouldSetResponder: () => isEnabled,
  };
}
