import {blocksInView} from './blocksInView';

test.each([
  {listTop: 300, range: {first: 0, end: 2}, where: 'at the top of the page'},
  {listTop: -10_000, range: {first: 9, end: 12}, where: 'in the middle'},
  {listTop: -99_500, range: {first: 98, end: 100}, where: 'at the end'},
  {listTop: 5000, range: {first: 0, end: 0}, where: 'far above the list'},
])('$where, the blocks near the window are drawn', ({listTop, range}) => {
  const heights = Array<number>(100).fill(1000);
  expect(blocksInView(heights, listTop, 800)).toEqual(range);
});
