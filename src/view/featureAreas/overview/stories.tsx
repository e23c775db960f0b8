/*
 * Registers one story for the catalogue, which shows ZentLimitIncreaseNotification on its own
 * inside the decorator for a mocked persona.
 */
import {withMockedPersonaStore} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {CARD_PROGRAM} from '#/constants/card';
import {ZentLimitIncreaseNotification} from './ZentLimitIncreaseNotification';

const stories: StoryGroup[] = [
  {
    title: 'Atoms/ZentLimitIncreaseNotification',
    decorators: [withMockedPersonaStore(CARD_PROGRAM.TOVRA_2, '102')],
    stories: {'ZentLimitIncreaseNotification on dashboard': () => <ZentLimitIncreaseNotification />},
  },
];

export default stories;
