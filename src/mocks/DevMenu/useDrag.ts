import {useState} from 'react';
import {Animated, PanResponder} from 'react-native';

/** Lets a button follow the finger or the pointer. `press` answers the touches that did not move it. */
export function useDrag(onPress: () => void) {
  const [drag] = useState(() => createDrag(onPress));
  return drag;
}

function createDrag(onPress: () => void) {
  const position = new Animated.ValueXY();
  let isDragged = false;
  const press = () => {
    if (!isDragged) onPress();
  };
  const release = () => {
    position.flattenOffset();
    // Browsers still send the click that ends the drag.
    setTimeout(() => {
      isDragged = false;
    });
  };
  const {panHandlers} = PanResponder.create({
    // From the start: a quick pointer has left the button by its first move.
    onStartShouldSetPanResponderCapture: () => true,
    onPanResponderGrant: () => position.extractOffset(),
    onPanResponderMove: (_, {dx, dy}) => {
      isDragged ||= Math.hypot(dx, dy) > SLOP_PX;
      position.setValue({x: dx, y: dy});
    },
    onPanResponderRelease: () => {
      press();
      release();
    },
    onPanResponderTerminate: release,
  });
  return {handlers: panHandlers, position, press};
}

/** A tap that trembles is no drag. */
const SLOP_PX = 4;
