/*
 * Shows the chart in the catalogue, in each listed colour and in its edge cases. The stories go
 * through one wrapper that supplies months, a chosen date and a logged callback, and they override
 * only what they are about. As setDate is given throughout, the bars appear as choices.
 */
import {action} from '#/catalogue/actions';
import {withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {Spacing} from '#/view/components/layout/Spacing';
import {Text} from '#/view/components/text/Text';
import type {ColorName} from '#/view/styles/theme';
import {BarChart, type BarChartDatum, type BarChartProps} from '.';

const date = new Date(2021, 11, 1);

/**
 * Six months from July to December 2021 with values rising from 10 to 45, the last one
 * highlighted.
 */
const months = ['Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'].map((label, index) => ({
  date: new Date(2021, 6 + index, 1),
  highlight: label === 'Dec',
  label,
  value: 10 + 7 * index,
}));
/**
 * Each item gets a month of its own, since the chart uses the date as the key of its bar. With
 * equal values the largest one is the range, so six times 240 gives six full tracks.
 */
const sameDatums = (count: number, value = 10): BarChartDatum[] =>
  Array.from({length: count}, (_, index) => ({date: new Date(2021, index, 1), label: 'Label', value}));

/**
 * The given props come last, so that a story can replace even the data with an empty list.
 */
const Chart = (props: Partial<BarChartProps>) => (
  <BarChart data={months} dateSelected={date} setDate={action('setDate')} {...props} />
);

const frame = {title: 'Atoms/BarChart', decorators: [withWrapper({width: 370})]};
/**
 * The same six colours for which a bar has a label colour.
 */
const colors: ColorName[] = ['blue', 'darkGray', 'green', 'lighterGrayDF', 'lightestGreen', 'richYellow'];

/**
 * One group for each colour and one for the edge cases, all under the same title.
 */
const stories: StoryGroup[] = [
  ...colors.map(color => ({
    ...frame,
    stories: {
      [`${color} bars, with top label`]: () => <Chart color={color} hasTopLabel />,
      [`${color} bars, no top label`]: () => <Chart color={color} />,
    },
  })),
  {
    ...frame,
    stories: {
      'with dashed line': () => <Chart dashedLineValue={23} />,
      'when position greater than area height, it should render within area': () => (
        <Chart dashedLineValue={150} />
      ),
      'when data has decimal values, it should floor these to avoid long top labels': () => (
        <Chart data={months.map(month => ({...month, value: 33.89}))} hasTopLabel />
      ),
      'when no values, it should hide': () => (
        <>
          <Text>No data, no chart!</Text>
          <Chart data={[]} />
        </>
      ),
      'with a datum value higher than 100': () => <Chart data={sameDatums(6, 240)} />,
      'when it has more than 10 columns, chart begins to look cluttered': () => (
        <>
          <Text color="green" weight="thick">
            Good
          </Text>
          <Spacing top={2} />
          <Chart data={sameDatums(6)} />
          <Spacing top={4} />
          <Text color="firePink" weight="thick">
            Bad
          </Text>
          <Spacing top={2} />
          <Chart data={sameDatums(12)} />
        </>
      ),
    },
  },
];

export default stories;
