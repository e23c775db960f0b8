import {createElement, type ReactNode, Suspense, useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ErrorBoundary} from '#/view/components/notices/ErrorBoundary';
import {stopClock} from './clock';
import type {Story} from './shelves';

/** Draws a story in its surroundings. Sheets that it opens stay within the stage, so that the list can be reached. */
export function Stage({story}: {story: Story}) {
  // The story may have stopped it.
  useEffect(() => () => stopClock(undefined), []);
  return (
    <View style={styles.stage}>
      <ScrollView contentContainerStyle={styles.content} key={story.id}>
        <ErrorBoundary>
          <Suspense>{decorated(story)}</Suspense>
        </ErrorBoundary>
      </ScrollView>
    </View>
  );
}

function decorated({Content, decorators = [], parameters}: Story): ReactNode {
  // An earlier story may have stopped it.
  stopClock(undefined);
  return decorators.reduce<ReactNode>(
    (children, decorator) => createElement(decorator, {...parameters, children}),
    <Content />,
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 1},
  /** A moved view holds what would otherwise be fixed to the browser's window. */
  stage: {flex: 1, overflow: 'hidden', transform: [{translateX: 0}]},
});
