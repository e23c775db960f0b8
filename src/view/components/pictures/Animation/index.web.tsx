/*
 * Draws an animation into a plain view with a player that is imported inside the effect. The
 * effect owns that player: a change of source, loop, resize mode or motion setting destroys it and
 * builds another. The callback is reached through an effect event, so a new onFinish does not
 * restart the animation.
 */
import type {AnimationItem} from 'lottie-web';
import {useEffect, useEffectEvent, useRef} from 'react';
import {View} from 'react-native';
import {logError} from '#/services/logger';
import {useReducedMotion} from '#/view/styles/motion';
import type {AnimationProps} from './types';

/** Plays an animation as soon as it shows. Where the member wants no motion it stands still at its end. */
export function Animation({loop = false, onFinish, resizeMode = 'contain', source, style}: AnimationProps) {
  const stage = useRef<View>(null);
  const isStill = useReducedMotion();
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let player: AnimationItem | undefined;
    // The cleanup may run while the import is still pending; without this flag a player would then
    // be built that nothing destroys.
    let isGone = false;
    const play = async () => {
      const {default: lottie} = await import('lottie-web/build/player/lottie_light');
      if (isGone) return;
      player = lottie.loadAnimation({
        // The player writes into the data it is given.
        animationData: JSON.parse(JSON.stringify(source)),
        autoplay: !isStill,
        container: stage.current as unknown as Element,
        loop,
        rendererSettings: {
          preserveAspectRatio: `xMidYMid ${resizeMode === 'cover' ? 'slice' : 'meet'}`,
        },
      });
      // Frames count from 0, so an animation of 60 frames rests on 59; true marks the number as a
      // frame, not a time.
      if (isStill) player.goToAndStop(player.totalFrames - 1, true);
      player.addEventListener('complete', finish);
    };

    if (isStill) finish();
    play().catch(error => {
      logError(error, 'An animation did not play');
      finish();
    });
    return () => {
      isGone = true;
      player?.destroy();
    };
  }, [isStill, loop, resizeMode, source]);

  return <View aria-hidden ref={stage} style={style} />;
}
