import {withMockStore, withWrapper} from '#/catalogue/decorators';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {cardProgramValues} from '#/constants/card';
import {CardStateFactory} from '#/mocks/factories/card';
import {CreditCard} from '.';

const fronts = storiesOf({FullSize: 'fullSize', Mini: 'mini'} as const, variant => (
  <CreditCard.Front fullName="maya okafor" variant={variant} />
));

const stories = cardProgramValues.map(
  (program): StoryGroup => ({
    title: `UI/CreditCard/Front/Tovra${program}`,
    decorators: [withWrapper(), withMockStore({card: CardStateFactory.build({program})})],
    stories: fronts,
  }),
);

export default stories;
