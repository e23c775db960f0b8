/*
 * Shows both headers in the catalogue, with and without title, icons and left alignment. Spreading
 * `back` or `cancel` into a story decides which callbacks the header gets, and
 * `DeprecatedModalHeader` draws an icon only for a callback it has.
 */
import {action} from '#/catalogue/actions';
import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {DeprecatedModalHeader, ModalHeaderWithClose} from './ModalHeader';

const trackingLocation = 'catalogue';
const back = {backAction: action('back action'), trackingLocation};
const cancel = {cancelAction: action('cancel action'), trackingLocation};
const title = 'Document Preview';

const stories: StoryGroup[] = [
  {
    title: 'Atoms/DeprecatedModalHeader',
    decorators: [withWrapper({backgroundColor: 'white', height: 200})],
    stories: {
      // No callback, hence no icon, and the title starts without the margin it has beside one.
      Title: () => <DeprecatedModalHeader title={title} trackingLocation={trackingLocation} />,
      'Title with back button': () => <DeprecatedModalHeader {...back} title={title} />,
      'Title with back button and cancel': () => (
        <DeprecatedModalHeader {...back} {...cancel} title={title} />
      ),
      // The empty middle still fills the line and so keeps the icon at the right.
      Cancel: () => <DeprecatedModalHeader {...cancel} />,
      'Cancel left': () => <DeprecatedModalHeader {...cancel} closeLeft title="hello" />,
      'Centered title with close button': () => <ModalHeaderWithClose {...cancel} title={title} />,
      'No title with close button': () => <ModalHeaderWithClose {...cancel} />,
      'Left align title with close button': () => (
        <ModalHeaderWithClose {...cancel} leftAlign title="Modal Title" />
      ),
    },
  },
];

export default stories;
