/*
 * Lists the feed items of one filter and turns each into a row. The list takes its items from the
 * store and passes presses up unchanged; each row looks up its own cash back, then has rowOf
 * compose the content that FeedItem draws.
 */
import type {ActivityFeedFilterTypes} from '#/constants/activityFeed';
import {filteredActivityFeedSelector} from '#/selectors/activityFeed';
import type {ActivityFeedItem} from '#/selectors/activityFeed/types';
import {cashbackOfTransactionSelector} from '#/selectors/cashback';
import {WindowedRows} from '#/view/components/layout/WindowedRows';
import {FeedItem} from '#/view/components/rows/FeedItem';
import {useAppSelector} from '#/view/hooks/store';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {useToday} from '#/view/hooks/useToday';
import {documentOf} from './downloadStatement';
import {rowOf} from './rows';

interface ActivityFeedItemsProps {
  filter: ActivityFeedFilterTypes;
  onFeedItemClick: (item: ActivityFeedItem) => void;
  /** Something stands below the list. */
  shouldShowBottomBorder: boolean;
}

/**
 * WindowedRows is given this one height for each row, so it has to agree with what FeedItem draws.
 */
const ROW_HEIGHT = 94;

export function ActivityFeedItems({filter, onFeedItemClick, shouldShowBottomBorder}: ActivityFeedItemsProps) {
  // The selector holds a list per filter. The filter is also the key below, so changing it mounts
  // a new list that keeps nothing of the old one's state.
  const items = useAppSelector(filteredActivityFeedSelector)[filter];
  return (
    <WindowedRows
      items={items}
      key={filter}
      renderRow={(item, isLast) => (
        <ActivityFeedRow
          item={item}
          onPress={onFeedItemClick}
          withBorder={shouldShowBottomBorder || !isLast}
        />
      )}
      rowHeight={ROW_HEIGHT}
    />
  );
}

interface ActivityFeedRowProps {
  item: ActivityFeedItem;
  onPress: (item: ActivityFeedItem) => void;
  withBorder: boolean;
}

function ActivityFeedRow({item, onPress, withBorder}: ActivityFeedRowProps) {
  // Only transactions are looked up; the other sources have no cash back of their own.
  const cashback = useAppSelector(state =>
    item.source === 'transaction' ? cashbackOfTransactionSelector(state, item.record) : null,
  );
  const isRateShown = Boolean(useFeatureFlag('ACTIVITY_FEED_CASHBACK'));
  // With the flag off, or no cash back found, the rate is undefined and the row gets no tag.
  const rate = isRateShown ? cashback?.tovraCashback?.rate : undefined;
  return (
    <FeedItem
      handleClick={() => onPress(item)}
      href={documentOf(item)}
      item={rowOf(item, useToday(), rate)}
      shouldShowBottomBorder={withBorder}
    />
  );
}
