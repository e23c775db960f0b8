import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import type {ZentVantageScore} from '#/reducers/root/zent';
import {CreditGradient, CreditGradientHeights} from '#/view/components/pictures/CreditGradient';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {PressableCardHeader} from '../PressableCardHeader';
import {NotificationCreditOffTrack} from './NotificationCreditOffTrack';

interface VantageScoreCardProps {
  currentScore: number;
  /** Shows the details of the score. */
  onPress?: () => void;
  vantageScore: ZentVantageScore;
  /** "2" is the form for a sheet. */
  version?: '2';
}

const texts = copy.creditScore;

/** The score, where it stands in its range, and whether it is enough. The back-end decides that. */
export function VantageScoreCard({currentScore, onPress, vantageScore, version}: VantageScoreCardProps) {
  const {isValid, pullDate, targetScore} = vantageScore;
  const {title, updatedOn} = copy.zent.vantageScore;
  const isInSheet = version === '2';
  return (
    <Card>
      {isInSheet ? (
        <CardRow padding={[2, 1.5, 0]}>
          <Text align="center" weight="thick" width="100%">
            {title(targetScore)}
          </Text>
        </CardRow>
      ) : (
        <PressableCardHeader onPress={onPress} text={title(targetScore)} />
      )}
      <CardRow padding={isInSheet ? [2, 1.5, 0] : [2, 1.5, 2.5]} withBorder={!isInSheet}>
        <View style={styles.score}>
          <View style={styles.line}>
            <Text size="large" weight="thick">
              {texts.title}
            </Text>
            <Text align="right">
              <Text color={isValid ? 'green' : 'darkGold'} weight="thick">
                {currentScore}
              </Text>
              {` ${texts.ofTotal}`}
            </Text>
          </View>
          <CreditGradient
            height={CreditGradientHeights.large}
            maxColor={isValid ? 'green' : 'lightOrange'}
            minColor={isValid ? 'lightestGreen' : 'lightYellow'}
            vantageScore={currentScore}
          />
          {!isValid && <NotificationCreditOffTrack creditTarget={targetScore} />}
        </View>
      </CardRow>
      <CardRow
        label={
          <Text color="gray" size="small">
            {pullDate && updatedOn(pullDate)}
          </Text>
        }
        padding={[2, 1.5]}
        value={
          <Text color="gray" size="small">
            {texts.experian}
          </Text>
        }
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  line: {alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
  score: {flex: 1, gap: 12},
});
