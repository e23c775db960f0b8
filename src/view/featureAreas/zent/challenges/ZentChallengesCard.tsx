/*
 * Lists the challenges from the store in a card, in the order in which the selector gives them.
 * Each item handles its own press and sheet, so nothing is passed back here.
 */
import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {zentChallengesSelector} from '#/selectors/zentChallenges';
import {Card} from '#/view/components/rows/Card';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {ZentChallengeItem} from './ZentChallengeItem';

/** What the member may take on, and how far it is. */
export function ZentChallengesCard() {
  const challenges = useAppSelector(zentChallengesSelector);
  return (
    <Card style={styles.card}>
      <Text accessibilityRole="header" weight="thick">
        {copy.zentv2.challengesCard.title}
      </Text>
      <View style={styles.row}>
        {challenges.map(challenge => (
          <ZentChallengeItem challenge={challenge} key={challenge.key} />
        ))}
      </View>
    </Card>
  );
}

/**
 * Items that don't fit wrap onto a further line, for example when large texts widen them, with 24
 * between the lines.
 */
const styles = StyleSheet.create({
  card: {gap: 24, paddingHorizontal: 26, paddingVertical: 24},
  /** A single one stands in the middle. */
  row: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', rowGap: 24},
});
