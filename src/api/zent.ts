import type {LineIncreaseOfferStatus} from '#/constants/paymentStreak';
import {
  answeredLineIncreaseOffer,
  mockLineIncreaseOffer,
  mockPaymentStreak,
  mockVantageScoreScenario,
} from '#/mocks/zentMocks';
import type {LineIncreaseOffer, PaymentStreak, ZentVantageScore} from '#/reducers/root/zent';
import {HttpMethod} from '#/services/http';
import {callBackEnd} from './callBackEnd';

export const getPaymentStreak = () =>
  callBackEnd<PaymentStreak>({apiResource: 'api/payment-streak', method: HttpMethod.Get}, mockPaymentStreak);

export const getVantageScore = () =>
  callBackEnd<ZentVantageScore | null>(
    {apiResource: 'api/vantage-score', method: HttpMethod.Get},
    mockVantageScoreScenario,
  );

export const getLineIncreaseOffer = () =>
  callBackEnd<LineIncreaseOffer | null>(
    {apiResource: '/api/line-increase-offers/latest', method: HttpMethod.Get},
    mockLineIncreaseOffer,
  );

export const updateLineIncreaseOfferStatus = ({
  offerId,
  status,
}: {
  offerId: string;
  status: LineIncreaseOfferStatus;
}) =>
  callBackEnd<LineIncreaseOffer>(
    {
      apiResource: `api/line-increase-offers/${encodeURIComponent(offerId)}/status`,
      method: HttpMethod.Patch,
      payload: {status},
    },
    () => answeredLineIncreaseOffer(status),
  );
