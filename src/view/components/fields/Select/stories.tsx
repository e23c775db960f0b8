/*
 * Catalogue entries that show the select bound to a parent's state, in gray with a fixed default,
 * and with no default at all. They share one list of options, and the unbound ones leave the
 * choice to the component's own state.
 */
import {useState} from 'react';
import {action} from '#/catalogue/actions';
import {withModals, withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {Select} from '.';

const names = [
  'Alabama',
  'Alaska',
  'Arizona',
  'Arkansas',
  'California',
  'Colorado',
  'Connecticut',
  'Delaware',
];
/**
 * Values are the first five letters in capitals, so 'Alaska' becomes 'ALASK'. Names added here
 * must differ within those letters, as the select finds an option by its value.
 */
const options = names.map(name => ({label: name, value: name.slice(0, 5).toUpperCase()}));

/** As in a form: the default follows the choice. */
function BoundSelect() {
  // Must be one of the derived values for the row to show its label, here 'Alaska'.
  const [value, setValue] = useState('ALASK');
  return (
    <Select
      accessibilityLabel="State"
      defaultValue={value}
      field={{onChange: setValue}}
      onChange={action('Changed')}
      options={options}
      withBorder
    />
  );
}

const stories: StoryGroup[] = [
  {
    title: 'Atoms/Select',
    decorators: [withWrapper({height: 400, width: 350}), withModals],
    stories: {
      'in a form': () => <BoundSelect />,
      gray: () => (
        <Select
          accessibilityLabel="State"
          defaultValue="ARIZO"
          isGray
          onChange={action('Changed')}
          options={options}
        />
      ),
      'nothing chosen': () => (
        <Select accessibilityLabel="State" onChange={action('Changed')} options={options} />
      ),
    },
  },
];

export default stories;
