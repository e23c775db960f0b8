import {Platform} from 'react-native';
import {call} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import {type Feedback, postFeedbackForm, postFeedbackv2} from '#/api/member';
import {genericFormErrorText} from '#/copy/copy';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';
import {FormRefusal} from './formTasks/FormRefusal';
import type {FormTaskArgument} from './formTasks/types';
import {spawnInSession} from './session';

/** The plain feedback form has no rating and no source. */
type FeedbackForm = FormTaskArgument<Pick<Feedback, 'feedback'> & Partial<Feedback>>;

/** Sends feedback to both of its receivers. The member hears how it went with the first, and waits for no other. */
export function* submitAppFeedback({payload: {values}}: FeedbackForm) {
  const {feedback, rating, source} = values;
  const report = {feedback, platform: platformText(), rating, source};
  const isReceived = yield* call(post, postFeedbackForm, report);
  yield* spawnInSession(post, postFeedbackv2, report);
  if (!isReceived) throw new FormRefusal({formError: genericFormErrorText});
}

function* post(requestMethod: (values: Feedback) => Promise<unknown>, values: object) {
  const {APP_FEEDBACK_FAILED: failureActionType, APP_FEEDBACK_SUCCESSFUL: successActionType} = actionTypes;
  const payload = {failureActionType, requestMethod, shouldThrow: true, successActionType, values};
  try {
    yield* call(doSimpleHttpCallSaga, {payload});
    return true;
  } catch {
    return false;
  }
}

/** The browser has no version of its own to tell; its trailing blank is part of the reports' format. */
const platformText = () =>
  Platform.select({
    android: `Android ${Platform.Version}`,
    ios: `iOS ${Platform.Version}`,
    web: 'Web ',
    default: `unknown ${Platform.Version}`,
  });
