import type {LineIncreaseOffer} from '#/reducers/root/zent';
import {formatDollarsDisplay} from '#/services/format';

export const getNewLimit = ({offerAmount, originalCreditLimit}: LineIncreaseOffer) =>
  formatDollarsDisplay(originalCreditLimit + offerAmount);
