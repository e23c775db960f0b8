import {action} from '#/catalogue/actions';
import {withMockStore, withWrapper} from '#/catalogue/decorators';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {copy} from '#/copy/copy';
import {VantageScoreFactory} from '#/mocks/factories/zent';
import theme from '#/view/styles/theme';
import {VantageMissingScoreCard} from './VantageMissingScoreCard';
import {VantageScoreCard} from './VantageScoreCard';

const {error, noScore} = copy.zent.vantageScore;

const stories: StoryGroup[] = [
  {
    title: 'Atoms/Zent/VantageScoreCard',
    decorators: [
      withWrapper({backgroundColor: theme.colors.lightestGray, padding: 10, width: 370}),
      withMockStore(),
    ],
    stories: {
      ...storiesOf(
        {
          'Zent user with credit score above target': {currentScore: 615, isValid: true},
          'Zent user with credit score below target': {currentScore: 550, isValid: false},
        },
        score => (
          <VantageScoreCard
            currentScore={score.currentScore}
            onPress={action('onPress')}
            vantageScore={VantageScoreFactory.build({...score, pullDate: 'Jan 10, 2021', targetScore: 600})}
          />
        ),
      ),
      'Zent user has no credit score': () => <VantageMissingScoreCard title={noScore} />,
      'Zent user unable to fetch score': () => <VantageMissingScoreCard title={error} />,
    },
  },
];

export default stories;
