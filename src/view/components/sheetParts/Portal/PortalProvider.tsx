import {type ReactNode, useState, useSyncExternalStore} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {ErrorBoundary} from '#/view/components/notices/ErrorBoundary';
import {createPortal, PortalContext} from './PortalContext';

/**
 * Lets everything inside it draw above it, with `In`. Only what lies on top can be reached by keyboard and screen
 * reader: in the browser each sheet sees to that for the page beneath.
 */
export function PortalProvider({children}: {children?: ReactNode}) {
  const [portal] = useState(createPortal);
  const layers = useSyncExternalStore(portal.subscribe, portal.getLayers, portal.getLayers);
  return (
    <PortalContext.Provider value={portal}>
      {Platform.OS === 'web' ? (
        children
      ) : (
        // A view that comes and goes would take the page along.
        <View collapsable={false} {...(layers.length > 0 && covered)} style={styles.ground}>
          {children}
        </View>
      )}
      {layers.length > 0 && (
        <View style={styles.layers}>
          {layers.map(({component, owner}, index) => (
            <View {...(index < layers.length - 1 && covered)} key={owner} style={styles.layer}>
              <ErrorBoundary>{component}</ErrorBoundary>
            </View>
          ))}
        </View>
      )}
    </PortalContext.Provider>
  );
}

const covered = {'aria-hidden': true, inert: true};

const styles = StyleSheet.create({
  ground: {flex: 1, pointerEvents: 'box-none'},
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
  /** The stacking order keeps whatever order the content asks for within it. */
  layers: {...StyleSheet.absoluteFill, pointerEvents: 'box-none', zIndex: 9},
});
