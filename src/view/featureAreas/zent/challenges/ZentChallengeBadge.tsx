/*
 * Draws one challenge as a picture or a progress ring with a title below. Both have the same size,
 * so completing a challenge doesn't shift the layout.
 */
import {StyleSheet, View} from 'react-native';
import type {ZentChallenge} from '#/selectors/zentChallenges';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Text} from '#/view/components/text/Text';
import {challengeLooks} from './looks';
import {ProgressRing} from './ProgressRing';
import {RING_SIZE} from './ProgressRing/drawing';

interface ZentChallengeBadgeProps {
  challenge: ZentChallenge;
  /**
   * Replaces the title in either state. Without it, the title follows the completion; an empty
   * string would count as given and show no text.
   */
  overrideTitle?: string;
}

/** The badge of a challenge, or how much of the way to it is done. */
export function ZentChallengeBadge({challenge, overrideTitle}: ZentChallengeBadgeProps) {
  const {isCompleted, key, progress} = challenge;
  const {picture, successTitle, title} = challengeLooks[key];
  return (
    <View style={styles.badge}>
      {isCompleted ? (
        <CustomImage alt="" height={RING_SIZE} source={picture} width={RING_SIZE} />
      ) : (
        <ProgressRing progress={progress} />
      )}
      <Text align="center" size="small" weight="thick">
        {overrideTitle ?? (isCompleted ? successTitle : title)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({badge: {alignItems: 'center', gap: 8}});
