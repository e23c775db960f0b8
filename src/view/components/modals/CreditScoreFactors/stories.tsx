import {action} from '#/catalogue/actions';
import {withMockStore} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {creditScoreFactorsFactory, creditScoreFactory} from '#/mocks/factories/creditScore';
import {creditScoreFactorsFixture} from '#/mocks/fixtures/creditScore';
import {CreditScoreFactorsModalContainer} from '.';

const scores: Record<string, Parameters<typeof creditScoreFactory.build>[0]> = {
  'positive delta': {delta: 20},
  'negative delta': {delta: -20},
  'no delta': {delta: null},
  'without credit score factors, should not render any factor': {creditScoreFactors: []},
  'when a factor is empty or non-existent, should render reason code and find out more url': {
    creditScoreFactors: [
      ...creditScoreFactorsFixture,
      creditScoreFactorsFactory.build({description: '', factorCode: '97'}),
    ],
  },
};

const Sheet = () => <CreditScoreFactorsModalContainer cancelAction={action('cancelAction')} />;

const stories = Object.entries(scores).map(
  ([name, score]): StoryGroup => ({
    title: 'Modals/CreditScoreFactorsModal',
    decorators: [withMockStore({creditScore: creditScoreFactory.build(score)})],
    stories: {[name]: Sheet},
  }),
);

export default stories;
