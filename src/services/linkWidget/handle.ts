import type {AggregatorWidgetHandle} from './types';

/** The handle by which the phones' bank-linking window and the aggregator meet; start-up creates it once. */
export const createAggregatorHandle = (): AggregatorWidgetHandle => ({
  onOpen: null,
  payload: null,
  eventHandlers: {onSuccess: () => {}, onExit: () => {}},
});

let activeAggregator: string | null = null;

export const getActiveAggregator = (): string | null => activeAggregator;
export function setActiveAggregator(aggregatorName: string): void {
  activeAggregator = aggregatorName;
}
