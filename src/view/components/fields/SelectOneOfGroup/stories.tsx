/*
 * Catalogue entries for the two ways of holding a choice. The column of rows gets a small wrapper
 * that keeps the current item in state, since the component holds none itself. The horizontal one
 * is shown within a form, because it reads and reports its value through the `field` that the
 * form's `Field` provides.
 */
import {useState} from 'react';
import {action} from '#/catalogue/actions';
import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {Field, Form} from '../Form';
import {type GroupItem, SelectOneOfGroupNew, type SelectOneOfGroupProps} from '.';
import {SelectOneOfGroupHorizontal} from './SelectOneOfGroupHorizontal';

/**
 * Between them the items cover a description alone, a description with a tag, and a bare label.
 */
const items: GroupItem[] = [
  {
    id: 1,
    label: 'First item',
    labelDescription: 'Very interesting and substantive description',
    value: 1,
  },
  {
    id: 2,
    label: 'Second item',
    labelDescription: 'Very interesting and substantive second description',
    labelTagText: 'two',
    value: 2,
  },
  {id: 3, label: 'Third item', value: 3},
  {
    id: 4,
    label: 'Fourth item',
    labelDescription: 'Very interesting and substantive final description',
    value: 4,
  },
];

/**
 * Plays the part of the caller: takes the reported value, finds its item and passes that back.
 */
function SelectOneOfGroupWrapper({lastItemHasBorder}: Pick<SelectOneOfGroupProps, 'lastItemHasBorder'>) {
  // Starts on the first item, so its description is visible at once.
  const [currentItem, setCurrentItem] = useState(items[0]);
  return (
    <SelectOneOfGroupNew
      currentItem={currentItem}
      items={items}
      lastItemHasBorder={lastItemHasBorder}
      onChange={value => {
        // Logs the raw value before the state changes, so the catalogue shows just what the
        // component reported.
        action('Changed')(value);
        // Only the value comes back, so the item is looked up: 2 gives 'Second item'. If no item
        // matches, the current one stays.
        setCurrentItem(items.find(item => item.value === value) ?? currentItem);
      }}
    />
  );
}

const stories: StoryGroup[] = [
  {
    title: 'Atoms/SelectOneOfGroup',
    decorators: [withWrapper({height: 700, width: 370})],
    stories: {
      default: () => <SelectOneOfGroupWrapper />,
      // The fourth and last row is underlined here, which the default story leaves plain.
      lastItemHasBorder: () => <SelectOneOfGroupWrapper lastItemHasBorder />,
    },
  },
  {
    title: 'Atoms/SelectOneOfGroupHorizontal',
    decorators: [withWrapper({width: 370})],
    stories: {
      // `items` and `accessibilityLabel` are given to `Field` along with `component`, for the
      // component that it draws.
      default: () => (
        <Form form="paymentSources" initialValues={{kind: ''}}>
          {() => (
            <Field
              accessibilityLabel="Kind of account"
              component={SelectOneOfGroupHorizontal}
              items={[
                {label: 'Checking', value: 'checking'},
                {label: 'Savings', value: 'savings'},
              ]}
              name="kind"
            />
          )}
        </Form>
      ),
    },
  },
];

export default stories;
