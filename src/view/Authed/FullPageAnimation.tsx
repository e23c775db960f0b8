import {Suspense} from 'react';
import {Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {deactivateFullPageAnimation} from '#/actions/creators';
import {fullPageAnimationTypeSelector} from '#/selectors/meta';
import {onDemand} from '#/view/components/loading/onDemand';
import {ErrorBoundary} from '#/view/components/notices/ErrorBoundary';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';

/** Few members see it on a day, so neither the player nor the picture belongs to the start. */
const animations = {
  CONFETTI: onDemand(async () => (await import('./Confetti')).Confetti),
};

/** Plays an animation over the whole frame, once. The page under it stays usable. */
export function FullPageAnimationWrapper() {
  const dispatch = useAppDispatch();
  const type = useAppSelector(fullPageAnimationTypeSelector);
  const FullPageAnimation = type && animations[type];
  return (
    FullPageAnimation && (
      <ErrorBoundary fallback={null}>
        <Suspense>
          <View style={styles.layer}>
            <FullPageAnimation onFinish={() => dispatch(deactivateFullPageAnimation())} />
          </View>
        </Suspense>
      </ErrorBoundary>
    )
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    ...(Platform.OS === 'web' && {position: 'fixed' as ViewStyle['position']}),
    overflow: 'hidden',
    pointerEvents: 'none',
    zIndex: 999,
  },
});
