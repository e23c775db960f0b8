import {Fragment, useContext, useSyncExternalStore} from 'react';
import {StyleSheet, View} from 'react-native';
import {createPortal, PortalContext} from './PortalContext';

/** Draws what was handed to the portal: over everything that stands before it, under what follows it. */
export function PortalOutlet() {
  const {getLayers, subscribe} = useContext(PortalContext) ?? noPortal;
  const layers = useSyncExternalStore(subscribe, getLayers, getLayers);
  if (layers.length === 0) return null;
  return (
    <View style={styles.outlet}>
      {layers.map(({component, owner}) => (
        <Fragment key={owner}>{component}</Fragment>
      ))}
    </View>
  );
}

const noPortal = createPortal();

/** The stacking order keeps whatever order the content asks for within the outlet. */
const styles = StyleSheet.create({
  outlet: {...StyleSheet.absoluteFill, pointerEvents: 'box-none', zIndex: 9},
});
