import LottieView from 'lottie-react-native';
import {useEffect, useEffectEvent} from 'react';
import {useReducedMotion} from '#/view/styles/motion';
import type {AnimationProps} from './types';

/** Plays an animation as soon as it shows. Where the member wants no motion it stands still at its end. */
export function Animation({loop = false, onFinish, resizeMode = 'contain', source, style}: AnimationProps) {
  const isStill = useReducedMotion();
  const finish = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    if (isStill) finish();
  }, [isStill]);
  return (
    <LottieView
      autoPlay={!isStill}
      loop={loop}
      onAnimationFinish={onFinish}
      progress={isStill ? 1 : undefined}
      resizeMode={resizeMode}
      source={source as React.ComponentProps<typeof LottieView>['source']}
      style={style}
    />
  );
}
