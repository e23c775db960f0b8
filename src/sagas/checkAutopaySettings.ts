import {put} from 'typed-redux-saga';
import {createActionFromSchema} from '#/actions/operationSchema';
import type {PayloadAction} from '#/actions/types';
import {type HttpFailure, wasRefused} from '#/services/http';

/** Nobody knows whether AutoPay is on once a change of it was left without an answer. Pages say neither till then. */
export function* checkAutopaySettings({payload}: PayloadAction<HttpFailure>) {
  if (!wasRefused(payload)) yield* put(createActionFromSchema('autopaySettings'));
}
