/*
 * Shows the policies and terms in the catalogue, once for each of two card programs, with a mock
 * store that holds a card of that program.
 */
import {action} from '#/catalogue/actions';
import {withMockStore, withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {CARD_PROGRAM} from '#/constants/card';
import {CardStateFactory} from '#/mocks/factories/card';
import {PoliciesAndTerms} from './PoliciesAndTerms';

const Sheet = () => <PoliciesAndTerms cancelAction={action('cancelAction')} />;

/**
 * Both groups share a title; the program in the story's name tells them apart.
 */
const stories = [CARD_PROGRAM.TOVRA_1, CARD_PROGRAM.TOVRA_2].map(
  (program): StoryGroup => ({
    title: 'Modals/PoliciesAndTermsModal',
    decorators: [withWrapper({width: 350}), withMockStore({card: CardStateFactory.build({program})})],
    stories: {[`policies for tovra ${program}`]: Sheet},
  }),
);

export default stories;
