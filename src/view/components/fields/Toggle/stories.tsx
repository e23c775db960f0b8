import {useState} from 'react';
import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {Toggle, ToggleStyle} from '.';

function ToggleWrapper({active, toggleStyle}: {active: boolean; toggleStyle?: ToggleStyle}) {
  const [isActive, setActive] = useState(active);
  return (
    <Toggle
      accessibilityLabel="Example"
      active={isActive}
      onPress={() => setActive(!isActive)}
      toggleStyle={toggleStyle}
      tracking={{location: '', trigger: ''}}
    />
  );
}

const stories: StoryGroup[] = [
  {
    title: 'Atoms/Toggle',
    decorators: [withWrapper({margin: 20, width: 100})],
    stories: {
      'default on': () => <ToggleWrapper active />,
      'default off': () => <ToggleWrapper active={false} />,
      'green on': () => <ToggleWrapper active toggleStyle={ToggleStyle.Green} />,
      'green off': () => <ToggleWrapper active={false} toggleStyle={ToggleStyle.Green} />,
    },
  },
];

export default stories;
