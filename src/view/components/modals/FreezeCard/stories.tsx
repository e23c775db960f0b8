import {withMockStore} from '#/catalogue/decorators';
import {initialState} from '#/catalogue/initialState';
import type {StoryGroup} from '#/catalogue/stories';
import {CardStatusCode} from '#/constants/card';
import {FreezeCardModal} from '.';

const cardAt = (status: CardStatusCode) => withMockStore({card: {...initialState.card, status}});
const sheet = () => <FreezeCardModal cancelAction={() => {}} />;

const title = 'Card/Freezing';

const stories: StoryGroup[] = [
  {title, decorators: [cardAt(CardStatusCode.OPEN)], stories: {freeze: sheet}},
  {title, decorators: [cardAt(CardStatusCode.LOST_CARD)], stories: {unfreeze: sheet}},
];

export default stories;
