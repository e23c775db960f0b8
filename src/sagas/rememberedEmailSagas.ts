import {call} from 'typed-redux-saga';
import {logError} from '#/services/logger';
import {AsyncStorage, storageKeys} from '#/services/storage';

/** Keeps the e-mail address for the next sign-in form. */
export function* setRememberedEmail(email: string) {
  try {
    yield* call(AsyncStorage.set, storageKeys.REMEMBERED_EMAIL, email);
  } catch (error) {
    logError(error, 'Remembering the address of the sign-in');
  }
}

/** Also runs at every change of the form's own wish, whichever it is: only the next sign-in fulfils it. */
export function* clearRememberedEmail() {
  try {
    yield* call(AsyncStorage.remove, storageKeys.REMEMBERED_EMAIL);
  } catch (error) {
    logError(error, 'Forgetting the address of the sign-in');
  }
}
