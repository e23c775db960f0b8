import {call, put, type SagaGenerator, select} from 'typed-redux-saga';
import {activateNotificationToast} from '#/actions/creators';
import type {FormName} from '#/constants/formNames';
import {NotificationTypes} from '#/constants/notifications';
import {openOrderSelector} from '#/selectors/openOrders';
import {routerLocationSelector} from '#/selectors/router';
import {FormRefusal} from './formTasks/FormRefusal';

interface Texts<Outcome> {
  done: (outcome: Outcome) => string;
  failed: string;
}

/**
 * Runs the task of a form that moves money. A toast tells how it went where no sheet can: the member has left, or the
 * outcome holds nothing to show. Other forms have `ifLeft` for that, which doesn't know of a sheet above the form.
 */
export function* tellWhoHasLeft<Outcome>(
  form: FormName,
  {done, failed}: Texts<Outcome>,
  task: () => SagaGenerator<Outcome>,
) {
  const page = yield* select(routerLocationSelector);
  function* hasLeft() {
    // The page may be on its way out: a refusal that asks for a new code leads away.
    return (
      (yield* select(openOrderSelector(form))).isLeft || page !== (yield* select(routerLocationSelector))
    );
  }
  try {
    const outcome = yield* call(task);
    if (outcome && !(yield* hasLeft())) return outcome;
    yield* put(activateNotificationToast({text: done(outcome), type: NotificationTypes.SUCCESS}));
    return undefined;
  } catch (error) {
    if (!(yield* hasLeft())) throw error;
    yield* put(activateNotificationToast({text: failed, type: NotificationTypes.FAILURE}));
    throw new FormRefusal({formError: failed});
  }
}
