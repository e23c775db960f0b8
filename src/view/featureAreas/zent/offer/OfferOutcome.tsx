import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Pressable, type PressableProps} from '#/view/components/buttons/Pressable';
import {Card} from '#/view/components/rows/Card';
import {Headline} from '#/view/components/text/Headline';
import {useAnnouncement} from '#/view/hooks/useAnnouncement';

interface OfferOutcomeProps extends Pick<PressableProps, 'href' | 'onPress' | 'text' | 'tracking'> {
  children: ReactNode;
  picture?: ReactNode;
  title: string;
}

/** How an offer ended, and the button that puts it away. */
export function OfferOutcome({children, picture, title, ...buttonProps}: OfferOutcomeProps) {
  useAnnouncement(title);
  return (
    <Card style={styles.card}>
      {picture}
      <Headline align="center">{title}</Headline>
      {children}
      <View style={styles.button}>
        <Pressable {...buttonProps} color="black" fontSize="large" />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  button: {marginTop: 12, width: '100%'},
  card: {alignItems: 'center', gap: 12, padding: 26},
});
