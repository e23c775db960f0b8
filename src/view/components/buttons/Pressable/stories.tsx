import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {copy} from '#/copy/copy';
import {type ButtonColor, Pressable} from '.';

const colors: ButtonColor[] = [
  'black',
  'blue',
  'darkGray',
  'firePink',
  'green',
  'lightGray',
  'lighterGrayEEE',
  'lightestBlue',
  'lightestGray',
  'lightestGreen',
  'purple',
  'softPink',
  'softestPink',
  'white',
];

const frame = {title: 'Atoms/Pressable', decorators: [withWrapper({width: 180})]};

const stories: StoryGroup[] = [
  ...colors.map(color => ({
    ...frame,
    stories: {
      [`${color} - text only`]: () => <Pressable color={color} text="Press me" />,
      [`${color} - with icon`]: () => <Pressable color={color} iconName="ic_share_android" text="Press me" />,
      [`${color} - disabled`]: () => <Pressable color={color} disabled text="Press me" />,
    },
  })),
  {
    ...frame,
    stories: {
      'disabled custom color': () => (
        <Pressable color="black" disabled disabledColor="black" text={copy.cta.skip} />
      ),
    },
  },
];

export default stories;
