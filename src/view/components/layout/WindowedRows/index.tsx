import {chunk} from 'es-toolkit/array';
import {sum} from 'es-toolkit/math';
import {Fragment, type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react';
import {Dimensions, View} from 'react-native';
import {blocksInView} from './blocksInView';
import {onPageScroll} from './pageScroll';

interface WindowedRowsProps<Item> {
  items: readonly Item[];
  renderRow: (item: Item, isLast: boolean) => ReactNode;
  /** The usual height of a row in pixels, until the first ones have been measured. */
  rowHeight: number;
}

const BLOCK_LENGTH = 10;

/**
 * The rows of a long list in a page that scrolls as a whole. Only those near the window are drawn, by the block;
 * empty space stands for the others.
 */
export function WindowedRows<Item extends {id: string}>({
  items,
  renderRow,
  rowHeight,
}: WindowedRowsProps<Item>) {
  const blocks = chunk(items, BLOCK_LENGTH);
  const list = useRef<View>(null);
  /** How high the rows of each block are, on average: the last block may still grow. */
  const measured = useRef<number[]>([]);
  const [{end, first, rowHeights}, setDrawn] = useState({end: 1, first: 0, rowHeights: [] as number[]});
  const heightsOf = (known: readonly number[]) =>
    blocks.map((block, index) => block.length * (known[index] ?? known[0] ?? rowHeight));

  const follow = useEffectEvent(() => {
    list.current?.measureInWindow((_left, top) => {
      const known = [...measured.current];
      const range = blocksInView(heightsOf(known), top, Dimensions.get('window').height);
      setDrawn(drawn =>
        drawn.first === range.first && drawn.end === range.end ? drawn : {...range, rowHeights: known},
      );
    });
  });
  useEffect(() => {
    follow();
    return onPageScroll(() => follow());
  }, [items]);

  const heights = heightsOf(rowHeights);
  return (
    <View ref={list}>
      <View style={{height: sum(heights.slice(0, first))}} />
      {blocks.slice(first, end).map((block, index) => (
        <View
          key={first + index}
          onLayout={({nativeEvent}) => {
            measured.current[first + index] = nativeEvent.layout.height / block.length;
          }}
        >
          {block.map(item => (
            <Fragment key={item.id}>{renderRow(item, item === items.at(-1))}</Fragment>
          ))}
        </View>
      ))}
      <View style={{height: sum(heights.slice(end))}} />
    </View>
  );
}
