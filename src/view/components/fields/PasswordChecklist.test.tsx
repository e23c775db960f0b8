/*
 * Checks that a missing answer and one without policies both draw no text.
 */
import {getPasswordPolicy} from '#/api/authentication';
import {act, render, screen} from '#/testing';
import {PasswordChecklist} from './PasswordChecklist';

jest.mock('#/api/authentication');

test.each([undefined, {}])('the answer %j lists no checks', async answer => {
  // Replaced as soon as the promise is made, so that the test can hold the answer back until the
  // first drawing is done.
  let give = () => {};
  jest.mocked(getPasswordPolicy).mockReturnValue(
    new Promise(resolve => {
      give = () => resolve(answer);
    }),
  );
  await render(<PasswordChecklist />);
  await act(async () => give());
  expect(screen.queryByText(/./)).toBeNull();
});
