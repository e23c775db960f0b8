import {RecordFactory} from '../recordFactory';

/** A one-time event of the interface, as the back-end sends it. */
export interface ProductInteractionAnswer {
  lastInteractionDate: Date | string;
  lastInteractionType: string;
  memberUuid: string;
  name: string;
  uuid: string;
}

export const ProductInteractionsResponseFactory = new RecordFactory(() => ({
  productInteractions: [] as ProductInteractionAnswer[],
  success: false,
}));
