import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import ButtonSection from '.';

const stories: StoryGroup[] = [
  {
    title: 'Atoms/ButtonSection',
    decorators: [withWrapper({width: 350})],
    stories: {
      'Button Section': () => (
        <ButtonSection
          leftButtonProps={{color: 'white', onPress: () => null, text: 'Dismiss'}}
          rightButtonProps={{color: 'black', onPress: () => null, text: 'Check it out'}}
        />
      ),
    },
  },
];

export default stories;
