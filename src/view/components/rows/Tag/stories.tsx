/*
 * Lists the tag for the catalogue in several colours, centred in a wrapper 300 wide.
 */
import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {Tag} from '.';

/**
 * The texts in lower case appear in capitals, because the tag transforms them by default. Only the
 * last story turns this off and shows its text as written.
 */
const stories: StoryGroup[] = [
  {
    title: 'Atoms/Tag',
    decorators: [withWrapper({alignItems: 'center', width: 300})],
    stories: {
      red: () => <Tag color="red" text="invalid" />,
      blue: () => <Tag color="blue" text="popular" />,
      gray: () => <Tag color="gray" text="savings" />,
      green: () => <Tag color="green" text="new" />,
      'light gray': () => <Tag color="lightGray" text="declined" />,
      'no uppercase transform': () => (
        <Tag color="lightGray" text="Offer expires in 29 days" textTransform="none" />
      ),
    },
  },
];

export default stories;
