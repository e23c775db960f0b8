/*
 * Presses the foot and the headers of a sheet as a user would, then checks which callbacks ran and
 * what was recorded.
 */
import {analyticsEvents} from '#/constants/analyticsEvents';
import {press, render, screen} from '#/testing';
import {DeprecatedModalHeader, ModalButtonSection, ModalHeaderWithClose} from '.';

test('while a form submits, the main button waits and the quiet one still works', async () => {
  const submit = jest.fn();
  const cancel = jest.fn();
  await render(
    <ModalButtonSection
      cancelProps={{onPress: cancel, submitting: true}}
      submitProps={{
        label: 'Save',
        onPress: submit,
        sends: false,
        submitting: true,
        submittingText: 'Saving...',
      }}
    />,
  );
  press(screen.getByText('Saving...'));
  // Given no `submittingText`, this button keeps its label while submitting.
  press(screen.getByText('Cancel'));
  expect(submit).not.toHaveBeenCalled();
  expect(cancel).toHaveBeenCalledTimes(1);
});

/**
 * Both cases share these mocks, so the single call expected below relies on calls being cleared
 * between tests.
 */
const close = jest.fn();
const back = jest.fn();
const tracking = {entryPoint: 'home', location: 'fees'};

test.each([
  [
    'the close icon takes the place of the back icon',
    <DeprecatedModalHeader
      backAction={back}
      cancelAction={close}
      closeLeft
      key="a"
      trackingLocation="fees"
    />,
    {location: 'fees', trigger: 'modal-header-dismiss-icon'},
  ],
  [
    'the location may come with the entry point',
    <ModalHeaderWithClose cancelAction={close} key="b" tracking={tracking} />,
    {...tracking, trigger: 'close'},
  ],
])('%s', async (_, header, event) => {
  const record = jest.spyOn(analyticsEvents.ON_PRESS, 'record').mockImplementation();
  await render(header);
  // `getByRole` throws when it finds several buttons, so the first case also proves that the back
  // icon is gone.
  press(screen.getByRole('button'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(record.mock.calls).toEqual([[event]]);
});
