import type {AmountType} from '#/constants/payments';
import {mockRequest} from '#/mocks/mockSwitch';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import {callBackEnd, developmentAnswers, noAnswer} from './callBackEnd';

/** Dates are ISO 8601 texts with a time. */
export interface ScheduledPaymentAnswer {
  paymentId: number | string;
  /** Dollars, as a number or its text. */
  amount: number | string;
  amountType: AmountType;
  autoPay: boolean;
  canBeCancelledUntil: string;
  paymentDatetime: string;
  paymentSourceId: number;
  scheduled?: boolean;
}

export const getScheduledPayments = () =>
  callBackEnd<{scheduledPayments: ScheduledPaymentAnswer[]}>(
    {apiResource: apiResources.scheduledPayments, method: HttpMethod.Get},
    () => mockRequest('scheduledPayments'),
  );

export interface ScheduledPaymentRequest {
  /** Dollars with two decimals. */
  amount: string;
  amountType: AmountType;
  /** `DATE_FORMAT_ISO` */
  date: string;
  paymentSourceId: number;
}

export const sendScheduledPayment = (payment: ScheduledPaymentRequest) =>
  callBackEnd<ScheduledPaymentAnswer>(
    {apiResource: apiResources.scheduledPayments, method: HttpMethod.Post, payload: payment},
    async () => (await developmentAnswers()).scheduledPayment(payment),
  );

/** A number names a payment of the older service, a text one of the payments service. */
export const cancelScheduledPayment = ({id}: {id: number | string}) =>
  callBackEnd<void>(
    {
      apiResource:
        typeof id === 'number'
          ? `${apiResources.scheduledPayments}/${id}`
          : `v2/payments/payments/${encodeURIComponent(id)}`,
      method: HttpMethod.Delete,
    },
    noAnswer,
  );

/** A payment as the card processor reports it. */
export interface ProcessorPaymentAnswer {
  /** Dollars as text. */
  amount: string;
  /** ISO 8601 date and time, as is `postedDate`. */
  date: string;
  id: number | string;
  isAutopay: boolean;
  onHold: boolean;
  paymentSourceId: number;
  postedDate: string | null;
  /** An `i2cCode` of `processorPaymentStatusCodes`. */
  status: string;
}

export const getProcessorPayments = () =>
  callBackEnd<{payments: ProcessorPaymentAnswer[]}>(
    {
      apiResource: apiResources.processorPayments,
      method: HttpMethod.Get,
      paramsObject: {enable_extended_cancellation: true},
    },
    () => mockRequest('processorPayments'),
  );

/** Dates are ISO 8601 texts with a time. */
export interface AutopaySettingsAnswer {
  amountType: AmountType | null;
  customAmount: number | string | null;
  enabled: boolean;
  isCanceled?: boolean | null;
  nextPaymentProcessingStart: string | null;
  nextPaymentProcessingEnd: string | null;
  paymentSourceId: number | null;
  rawInitialDayOfMonthSelection: string | null;
}

export const getAutopaySettings = () =>
  callBackEnd<AutopaySettingsAnswer>({apiResource: apiResources.autoPaySettings, method: HttpMethod.Get}, () =>
    mockRequest('autopaySettings'),
  );

export interface AutopaySettingsRequest {
  enabled: boolean;
  amountType?: AmountType;
  customAmount?: number | string | null;
  /** Its day of the month becomes the day of the payments. */
  paymentDate?: Date | string;
  paymentSourceId?: number | null;
}

export const saveAutopaySettings = (request: AutopaySettingsRequest) => {
  const {paymentDate, ...settings} = request;
  return callBackEnd<AutopaySettingsAnswer>(
    {
      apiResource: apiResources.autoPaySettings,
      method: HttpMethod.Patch,
      payload: {...settings, ...(paymentDate && {rawInitialDayOfMonthSelection: paymentDate})},
    },
    async () => (await developmentAnswers()).saveAutopaySettingsMockResponse(request),
  );
};

/** A bank account that payments are drawn from. */
export interface PaymentSourceAnswer {
  id: number;
  /** Null when the member typed the account in. */
  accountId: number | string | null;
  accountNumberToken: string;
  depositoryType: 'checking' | 'savings' | null;
  institutionName: string;
  isMostRecentlyUsed: boolean;
  /** The bank's last return code; with one, the account cannot be used for payments. */
  lastAuthCode: string | null;
  lastFour: string;
  nickname: string | null;
  routingNumber: string;
}

export interface PaymentSourcesAnswer {
  paymentSources: PaymentSourceAnswer[];
  pendingPaymentSources: PaymentSourceAnswer[];
}

export const getPaymentSources = () =>
  callBackEnd<Partial<PaymentSourcesAnswer>>(
    {apiResource: apiResources.paymentSources, method: HttpMethod.Get},
    () => mockRequest('paymentSources'),
  );
