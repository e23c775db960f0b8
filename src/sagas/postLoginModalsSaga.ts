import {call, put, select} from 'typed-redux-saga';
import {activateModal} from '#/actions/creators';
import {memberRequiresIdentityCheck} from '#/api/verification';
import {CardStatusCode} from '#/constants/card';
import {ModalName} from '#/constants/modalNames';
import {isChargedOffOrBankruptSelector} from '#/selectors/accountStanding';
import {cardStatusSelector, isOverdueSelector} from '#/selectors/card';
import {suppressVerificationModalSelector} from '#/selectors/meta';
import {logError} from '#/services/logger';
import {awaitOperations} from './awaitOperations';
import {waitForFreePage} from './waitForFreePage';

/** Looks at the account each time the card has been read, and opens the notice that is due. */
export function* postLoginModalsSaga() {
  yield* awaitOperations(['card', 'getScheduledPayments', 'getUser']);
  const isIdentityCheckDue = yield* call(isIdentityCheckAskedFor);
  const isPaymentDue =
    (yield* select(isOverdueSelector)) &&
    (yield* select(cardStatusSelector)) === CardStatusCode.OPEN &&
    !(yield* select(isChargedOffOrBankruptSelector));
  if (!isPaymentDue && !isIdentityCheckDue) return;
  yield* call(waitForFreePage);
  yield* put(
    activateModal({modalName: isPaymentDue ? ModalName.paymentDueWarning : ModalName.identityVerification}),
  );
}

/** A failure must not hide the warning of a late payment. */
function* isIdentityCheckAskedFor() {
  if (yield* select(suppressVerificationModalSelector)) return false;
  try {
    return (yield* call(memberRequiresIdentityCheck)).success === true;
  } catch (error) {
    logError(error, 'Asking whether an identity check is due');
    return false;
  }
}
