import {useState} from 'react';
import {Animated, PanResponder} from 'react-native';

/** Lets a view follow the finger or the pointer. `hasMoved` tells whether the last touch was a drag. */
export function useDrag() {
  const [drag] = useState(createDrag);
  return drag;
}

function createDrag() {
  const position = new Animated.ValueXY();
  let isDragged = false;
  const {panHandlers} = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => {
      isDragged = false;
      return false;
    },
    onMoveShouldSetPanResponderCapture: (_, {dx, dy}) => Math.hypot(dx, dy) > SLOP_PX,
    onPanResponderGrant: () => {
      isDragged = true;
      position.extractOffset();
    },
    onPanResponderMove: (_, {dx, dy}) => position.setValue({x: dx, y: dy}),
    onPanResponderRelease: () => position.flattenOffset(),
    onPanResponderTerminate: () => position.flattenOffset(),
  });
  return {handlers: panHandlers, hasMoved: () => isDragged, position};
}

/** A press that trembles is no drag. */
const SLOP_PX = 4;
