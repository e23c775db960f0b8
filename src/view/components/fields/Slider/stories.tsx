import {useState} from 'react';
import {action} from '#/catalogue/actions';
import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {Spacing} from '#/view/components/layout/Spacing';
import {Text} from '#/view/components/text/Text';
import {Slider} from '.';

function SliderWrapper({startValue}: {startValue: number}) {
  const [value, setValue] = useState(startValue);
  return (
    <>
      <Text>{`Amount: ${value}`}</Text>
      <Spacing top={3} />
      <Slider
        maxValue={642.18}
        minValue={1}
        onChange={setValue}
        onPressIn={action('Pressed')}
        onSlidingComplete={() => action('Complete')(value)}
        pivotValues={[412.35, 35]}
        trackingLocation="catalogue"
        value={value}
      />
    </>
  );
}

const stories: StoryGroup[] = [
  {
    title: 'Atoms/Slider',
    decorators: [withWrapper({padding: 24, width: 366})],
    stories: {
      'with two pivots': () => <SliderWrapper startValue={412.35} />,
      'value above the range': () => <SliderWrapper startValue={5000} />,
    },
  },
];

export default stories;
