import {Suspense} from 'react';
import {Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {findMatchingRoute} from '#/constants/findMatchingRoute';
import {routerPaths} from '#/constants/routerPaths';
import {screenNames} from '#/copy/screenNames';
import {routerLocationSelector} from '#/selectors/router';
import {hasSessionSelector} from '#/selectors/user';
import {FullSizeCenteredView, fullSize} from '#/view/components/layout/FullSizeCenteredView';
import {LoadingSpinner} from '#/view/components/loading/LoadingSpinner';
import {LongWaitHint} from '#/view/components/loading/LongWaitHint';
import {onDemand} from '#/view/components/loading/onDemand';
import {ErrorBoundary} from '#/view/components/notices/ErrorBoundary';
import {ErrorCard} from '#/view/components/notices/ErrorCard';
import {useAppSelector} from '#/view/hooks/store';
import {usePageTitle} from '#/view/hooks/usePageTitle';
import theme from '#/view/styles/theme';
import {firstScreens} from './firstScreens';
import {loadLaterPart} from './loadLaterPart';

export const LaterScreen = onDemand(async () => {
  const {loadScreens} = await loadLaterPart();
  return (await loadScreens()).LaterScreen;
});

/**
 * Shows the screen of the current route. Paths of one route share its screen, which then keeps its state; another
 * route begins with a new one, also after an error.
 */
export function Main() {
  const location = useAppSelector(routerLocationSelector);
  const hasSession = useAppSelector(hasSessionSelector);
  const route = findMatchingRoute(location);
  usePageTitle(screenNames[route ?? 'notFound']);
  // The store starts on a signed-in path, before anybody knows whether there is a session.
  if (!hasSession && location.startsWith(routerPaths.overview)) return null;

  const FirstScreen = route && firstScreens[route];
  return (
    <Suspense fallback={waitingSign}>
      <View style={[fullSize, styles.ground]}>
        <ErrorBoundary fallback={apology} key={route ?? location}>
          {FirstScreen ? <FirstScreen /> : <LaterScreen location={location} route={route} />}
        </ErrorBoundary>
      </View>
    </Suspense>
  );
}

const styles = StyleSheet.create({
  /** Clear of the window's edges, and of what phones draw at the top. */
  apology: {alignSelf: 'center', maxWidth: 600, paddingHorizontal: 12, paddingTop: 64, width: '100%'},
  ground: {backgroundColor: theme.colors.white},
  waiting: Platform.select({
    web: {
      animationDelay: '500ms',
      animationDuration: '250ms',
      animationFillMode: 'backwards',
      animationKeyframes: {from: {opacity: 0}},
    } as ViewStyle,
    default: {},
  }),
});

/** On a slow line the next screen takes seconds. What comes at once needs no sign. */
const waitingSign = (
  <FullSizeCenteredView style={styles.waiting}>
    <LoadingSpinner size="large" />
    <LongWaitHint />
  </FullSizeCenteredView>
);

const apology = (
  <View style={styles.apology}>
    <ErrorCard />
  </View>
);
