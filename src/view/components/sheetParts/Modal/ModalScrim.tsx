import {useEffect, useState} from 'react';
import {Animated, StatusBar} from 'react-native';
import {APPEAR_MS} from '#/view/styles/motion';
import {scrimStyles} from './scrimStyles';

/** Dims what lies under it and keeps touches away from there, while visible. */
export function ModalScrim({visible}: {visible: boolean}) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = visible ? scrimStyles.shown.opacity : 0;
    Animated.timing(opacity, {duration: APPEAR_MS, toValue, useNativeDriver: true}).start();
  }, [visible, opacity]);
  return (
    <>
      {/* Dark signs could not be read there, least of all where one sheet stands above another. */}
      {visible && <StatusBar barStyle="light-content" />}
      <Animated.View style={[scrimStyles.scrim, {opacity, pointerEvents: visible ? 'auto' : 'none'}]} />
    </>
  );
}
