/*
 * Renders the offer with a store that only notes action types, then presses each answer in turn.
 */
import {Provider} from 'react-redux';
import {type Action, legacy_createStore} from 'redux';
import {AsyncStorage, storageKeys} from '#/services/storage';
import {act, press, render, screen} from '#/testing';
import {readSheet} from '#/testing/readSheet';
import {RequestPushPermissions} from './RequestPushPermissions';

test.each([
  ['Turn them on', 'USER_OPTED_IN_TO_PUSH'],
  ['Not right now', 'USER_OPTED_OUT_OF_PUSH'],
])('the offer of notices counts as seen once it shows, and "%s" answers it', async (answer, type) => {
  // Both cases share the storage, so a value left by the first would let the second pass without a
  // write.
  await AsyncStorage.clear();
  const types: string[] = [];
  // Redux sends an action of its own when the store is created, so the list is not empty at the
  // start. That is why the check below looks at the last type.
  const store = legacy_createStore((_: unknown, action: Action) => {
    types.push(action.type);
    return null;
  });
  const cancelAction = jest.fn();
  await render(
    <Provider store={store}>
      <RequestPushPermissions cancelAction={cancelAction} />
    </Provider>,
  );
  // Checked before any press, which proves that showing the sheet is enough to store the mark.
  expect(await AsyncStorage.get(storageKeys.HAS_SEEN_PUSH_PERMISSIONS_MODAL_STORAGE_KEY)).toBe('VIEWED');
  await readSheet();
  await act(async () => press(screen.getByText(answer)));
  expect(types.at(-1)).toBe(type);
  expect(cancelAction).toHaveBeenCalledTimes(1);
});
