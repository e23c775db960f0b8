import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {logoUrl} from '#/mocks/fixtures/brands';
import {Thumbnail} from '.';

const logo = logoUrl('Juniper Books');

const stories: StoryGroup[] = [
  {
    title: 'Atoms/Thumbnail',
    decorators: [withWrapper({width: 180})],
    stories: {
      Icon: () => <Thumbnail iconName="ic_paintbrush" title="Icon" />,
      Image: () => <Thumbnail imageUrl={logo} title="Image" />,
      Letter: () => <Thumbnail title="Letter" />,
      'imageUrl takes precedence over iconName and title': () => (
        <Thumbnail iconName="ic_account_link" imageUrl={logo} title="Image" />
      ),
    },
  },
];

export default stories;
