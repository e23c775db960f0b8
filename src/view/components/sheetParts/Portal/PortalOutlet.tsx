import {useContext, useSyncExternalStore} from 'react';
import {StyleSheet, View} from 'react-native';
import {ErrorBoundary} from '#/view/components/notices/ErrorBoundary';
import {createPortal, PortalContext} from './PortalContext';

/**
 * Draws what was handed to the portal: over everything that stands before it, under what follows it. Only the
 * layer on top can be reached by keyboard and screen reader.
 */
export function PortalOutlet() {
  const {getLayers, subscribe} = useContext(PortalContext) ?? noPortal;
  const layers = useSyncExternalStore(subscribe, getLayers, getLayers);
  if (layers.length === 0) return null;
  return (
    <View style={styles.outlet}>
      {layers.map(({component, owner}, index) => (
        <View {...(index < layers.length - 1 && covered)} key={owner} style={styles.layer}>
          <ErrorBoundary>{component}</ErrorBoundary>
        </View>
      ))}
    </View>
  );
}

const noPortal = createPortal();

const covered = {'aria-hidden': true, inert: true};

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
  /** The stacking order keeps whatever order the content asks for within the outlet. */
  outlet: {...StyleSheet.absoluteFill, pointerEvents: 'box-none', zIndex: 9},
});
