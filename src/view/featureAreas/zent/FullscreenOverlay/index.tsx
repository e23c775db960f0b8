import {type ReactNode, useEffect, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {In} from '#/view/components/sheetParts/Portal/In';
import {Cover} from './Cover';

export interface FullscreenOverlayProps {
  children?: ReactNode;
  /** Names the feature in the reports of its showing and closing. */
  tracking: {feature: string; location: string};
  visible: boolean;
}

/** Shows its children in the place of the whole application; in a low window they scroll. */
export function FullscreenOverlay({children, tracking, visible}: FullscreenOverlayProps) {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (visible === isShown) return;
    const {feature, location} = tracking;
    analyticsEvents.FEATURE_INTERACTION.record({feature, location, trigger: visible ? 'viewed' : 'closed'});
    setShown(visible);
  });

  return isShown ? (
    <In>
      <Cover>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      </Cover>
    </In>
  ) : null;
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', flexGrow: 1, justifyContent: 'center'},
});
