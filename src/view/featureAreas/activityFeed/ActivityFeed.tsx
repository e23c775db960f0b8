/*
 * Draws the dashboard's card of account activity and holds two choices: the active filter and the
 * item pressed last. The filter goes down to the list, which reads its own rows from the store; a
 * press comes back up as an item and leads either to a statement's document or to a sheet. Asking
 * for more dispatches two requests, and their outcome returns through the selectors read at the
 * top of the component.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {getNextCashbackTransactionsAction, getNextTransactionsAction} from '#/actions/requests';
import {type ActivityFeedFilterTypes, activityFeedItemConfig} from '#/constants/activityFeed';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {hasMoreActivitySelector} from '#/selectors/activityFeed';
import type {ActivityFeedItem} from '#/selectors/activityFeed/types';
import {isOperationInFlightSelectorV2, operationErrorSelector} from '#/selectors/operations';
import {cashbackMissingUntilSelector, earliestDateToFetchNextSelector} from '#/selectors/pagination';
import {hasScheduledPaymentSelector} from '#/selectors/scheduledPayments';
import {MultipleLoadingItems} from '#/view/components/loading/MultipleLoadingItems';
import {onDemand} from '#/view/components/loading/onDemand';
import {Card} from '#/view/components/rows/Card';
import {CardRow, LabelText} from '#/view/components/rows/CardRow';
import {Modal} from '#/view/components/sheetParts/Modal';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useModal} from '#/view/hooks/useModal';
import theme from '#/view/styles/theme';
import {ActivityFeedItems} from './ActivityFeedItems';
import {documentOf, downloadStatement} from './downloadStatement';
import {ScrollableSelect} from './ScrollableSelect';
import {ShowMoreItemsButton} from './ShowMoreItemsButton';

/** The sheets are half as large as Home. */
const ActivityFeedSheet = onDemand(async () => (await import('./ActivityFeedSheet')).ActivityFeedSheet);

const names = copy.activityFeed.filters;
/** In the order in which the member reads them. */
const filters = (
  ['all', 'purchases', 'statements', 'paymentsAndCredits', 'perks', 'feesAndInterest'] as const
).map(value => ({label: names[value], value}));

/**
 * Both calls return a selector. Made once out here, they stay the same function from render to
 * render.
 */
const errorSelector = operationErrorSelector('transactions');
const isFetchingSelector = isOperationInFlightSelectorV2('transactions');

/**
 * Adds the location to what the caller gives: a filter press becomes location, trigger and value,
 * a row press only location and trigger.
 */
const recordPress = (press: {trigger: string; value?: string}) =>
  analyticsEvents.ON_PRESS.record({location: 'dashboard', ...press});

/** All account activity, newest first, with a sheet behind each row. */
export function ActivityFeed({loading}: {loading: boolean}) {
  const dispatch = useAppDispatch();
  const [activeOption, setActiveOption] = useState<ActivityFeedFilterTypes>('all');
  /** The item pressed last; its sheet may be closed already. */
  const [selectedItem, setSelectedItem] = useState<ActivityFeedItem | null>(null);
  // Closing changes only `visible`. The selected item stays, so the sheet keeps its content
  // mounted until another row is pressed.
  const {hideModal, showModal, visible} = useModal();
  const nextStartDate = useAppSelector(earliestDateToFetchNextSelector);
  const cashbackMissingUntil = useAppSelector(cashbackMissingUntilSelector);
  // Only null means that there was no error.
  const hasFailed = useAppSelector(errorSelector) !== null;
  const isFetching = useAppSelector(isFetchingSelector);
  // Made a boolean because it stands before && in the JSX, where a 0 or an empty string would be
  // rendered itself.
  const hasMoreActivity = Boolean(useAppSelector(hasMoreActivitySelector));
  const hasScheduledPayment = useAppSelector(hasScheduledPaymentSelector);

  // Null until a row is pressed. An item whose type has no modal name mounts no sheet at all.
  const modalName = selectedItem && activityFeedItemConfig[selectedItem.type].modalName;

  const handleFilter = (value: ActivityFeedFilterTypes) => {
    recordPress({trigger: 'transaction-filter', value});
    setActiveOption(value);
  };
  const handleClick = (item: ActivityFeedItem) => {
    // Read from the pressed item, not from the outer modalName, which still belongs to the
    // previous selection until the next render.
    const {modalName, trackingEventsType} = activityFeedItemConfig[item.type];
    setSelectedItem(item);
    const address = documentOf(item);
    // Undefined means that the item is no older statement, and its sheet may open. Null is an
    // older statement without an address: it still goes to downloadStatement, which logs the
    // failure, and no sheet opens. The promise needs no handler here, since downloadStatement
    // catches its own errors.
    if (address !== undefined) downloadStatement(address);
    else if (modalName) showModal();
    recordPress({trigger: trackingEventsType});
  };
  const handleShowMoreActivity = () => {
    recordPress({trigger: 'show-more-activity'});
    // Both requests start from the same date, so the transactions of a page and their cash back
    // arrive for the same stretch of time.
    dispatch(getNextTransactionsAction(nextStartDate));
    dispatch(getNextCashbackTransactionsAction(nextStartDate, cashbackMissingUntil));
  };

  // A failure replaces the rows with a message but leaves the button, which depends only on
  // loading and on there being more activity. While a page is fetched, the rows stay and the
  // button shows its spinner.
  return (
    <>
      <Card testID="ActivityFeed">
        {hasScheduledPayment && (
          <View style={styles.title}>
            <CardRow loading={loading} padding={[1]}>
              <Text accessibilityRole="header" align="center" size="small" weight="thick" width="100%">
                {copy.activity}
              </Text>
            </CardRow>
          </View>
        )}
        <ScrollableSelect
          activeOption={activeOption}
          loading={loading}
          onChange={handleFilter}
          options={filters}
        />
        {hasFailed && (
          <CardRow>
            <LabelText text={copy.activityFeed.unavailable} />
          </CardRow>
        )}
        {loading && <MultipleLoadingItems />}
        {!loading && !hasFailed && (
          <ActivityFeedItems
            filter={activeOption}
            onFeedItemClick={handleClick}
            shouldShowBottomBorder={isFetching || hasMoreActivity}
          />
        )}
        {!loading && hasMoreActivity && (
          <ShowMoreItemsButton isFetchingNextTransactionsPage={isFetching} onPress={handleShowMoreActivity} />
        )}
      </Card>
      {selectedItem && modalName && (
        <Modal closeModal={hideModal} modalName={modalName} visible={visible}>
          <ActivityFeedSheet cancelAction={hideModal} item={selectedItem} />
        </Modal>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: {borderBottomColor: theme.colors.lightestGray, borderBottomWidth: 2},
});
