import {call, put, select} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {cashbackRedemption, getCashback} from '#/api/cashback';
import {perksTexts} from '#/copy/perks';
import {balanceSelector} from '#/selectors/cashback';
import {redeemableCashbackSelector} from '#/selectors/cashbackRedemption';
import {wasRefused} from '#/services/http';
import {logError} from '#/services/logger';
import {dollarsToCents, toWholeCents} from '#/services/money';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';
import {FormRefusal} from './formTasks/FormRefusal';
import type {FormTaskArgument} from './formTasks/types';
import {makeTurns} from './makeTurns';
import {untilSignOut} from './session';

const {cashbackRedemptionError, redemptionMaxAmountError} = perksTexts.perks.cashback.existing;

interface RedemptionFormValues {
  /** Dollars, as typed. */
  redemptionAmount: string;
}

/** While one redemption awaits its answer, nobody can tell whether the next is the same again. */
const inTurn = makeTurns();

/** Pays cash back into the card account, once. Gives the form the amount that was credited. */
export function* cashbackRedemptionSaga({
  payload: {
    values: {redemptionAmount},
  },
}: FormTaskArgument<RedemptionFormValues>) {
  try {
    const balanceShown = (yield* select(balanceSelector)) ?? 0;
    return yield* untilSignOut(() => inTurn(redeem, redemptionAmount, balanceShown));
  } catch (error) {
    if (error instanceof FormRefusal) throw error;
    logError(error, 'Error redeeming cashback');
    throw new FormRefusal({formError: cashbackRedemptionError});
  }
}

/**
 * Cash back that the member still sees may have been redeemed already: the answer was lost or came late, or it happened
 * in another tab. So the balance is asked for before anything is sent, and again when an outcome stays unclear.
 */
function* redeem(typedAmount: string, balanceShown: number) {
  const amount = toWholeCents(Number(typedAmount));
  if (!(amount > 0)) throw new Error('No amount');
  const before = yield* call(findRedemption, amount, balanceShown);
  if (before.isMade) return {amount};
  if (amount > (yield* select(redeemableCashbackSelector))) {
    throw new FormRefusal({fieldErrors: {redemptionAmount: redemptionMaxAmountError}});
  }

  try {
    return yield* call(doSimpleHttpCallSaga, {
      payload: {
        failureActionType: actionTypes.CASHBACK_REDEMPTION_FAILED,
        requestMethod: sendRedemption,
        shouldThrow: true,
        successActionType: actionTypes.CASHBACK_REDEMPTION_SUCCEEDED,
        values: {amount: typedAmount},
      },
    });
  } catch (error) {
    if (wasRefused(error)) throw error;
    const {isMade} = yield* call(findRedemption, amount, before.balance);
    if (!isMade) throw error;
    return {amount};
  }
}

/** An answer that names no amount says nothing about what has happened. */
async function sendRedemption(values: {amount: string}) {
  const answer = await cashbackRedemption(values);
  if (!(Number(answer?.amount) > 0)) throw new Error('The answer names no amount');
  return answer;
}

/** Whether the balance has gone down by just this amount. What the store has not heard of, it is told. */
function* findRedemption(amount: number, balanceBefore: number) {
  const cashback = yield* call(getCashback);
  const {balance} = cashback;
  const isMade = dollarsToCents(balance) === dollarsToCents(balanceBefore - amount);
  const isNews = dollarsToCents(balance) < dollarsToCents((yield* select(balanceSelector)) ?? 0);
  if (isNews && isMade) yield* put({type: actionTypes.CASHBACK_REDEMPTION_SUCCEEDED, payload: {amount}});
  if (isNews) yield* put({type: actionTypes.GET_CASHBACK_SUCCEEDED, payload: cashback});
  return {balance, isMade};
}
