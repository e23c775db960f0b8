/*
 * Runs the sheet from the first tap to the submitted action, with the phone's own windows replaced
 * by mocks. openSheet renders the form, answers the action sheet with the given choice, presses
 * the box and returns the list of submits. What the library gives must be set before openSheet is
 * called, because the press inside it already opens the library.
 */
import {launchImageLibraryAsync} from 'expo-image-picker';
import {createElement} from 'react';
import {Alert} from 'react-native';
import {Provider, type ProviderProps} from 'react-redux';
import {legacy_createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import {initialState} from '#/reducers/root';
import {press, render, screen, waitFor} from '#/testing';
import {readSheet} from '#/testing/readSheet';
import {Provider as CameraProvider} from '#/view/components/pictures/Camera';
import * as actionSheet from './ActionSheet/showActionSheet';
import {VerificationRequiredForm} from './VerificationRequiredForm';

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  // Where permission is asked for, the answer is no, so a photo that still arrives shows that a
  // refusal doesn't keep the library shut.
  requestMediaLibraryPermissionsAsync: async () => ({status: 'denied'}),
}));

/**
 * Positions in the options that UploadBox offers; they have to follow the order there.
 */
const LIBRARY = 1;
const CAMERA = 0;
const account = {bankAccountId: 7, institutionName: 'My Bank', lastFour: '6789'};

async function openSheet(choice: number) {
  jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  jest.spyOn(actionSheet, 'showActionSheet').mockImplementation((_, onChoose) => onChoose(choice));
  const submitted: AppAction[] = [];
  // Leaves the state as it is and only collects submits, so the tests check the action and not
  // what comes of it.
  const store = legacy_createStore((state: object = initialState, action: AppAction) => {
    if (action.type === 'FORM_SUBMITTED') submitted.push(action);
    return state;
  });
  // Answers at once, with the same uri as the library mock, so both choices can share one set of
  // expectations.
  const showCameraWithOptions = (_: object, callback: (photo: never) => void) =>
    callback({uri: 'file:///check.jpg'} as never);
  const sheet = createElement(VerificationRequiredForm, {...account, cancelAction: jest.fn()});
  const withCamera = createElement(CameraProvider, {value: {showCameraWithOptions}}, sheet);
  await render(createElement(Provider, {store} as ProviderProps, withCamera));
  press(screen.getByText('Tap to upload document'));
  // Still empty unless a submit has already come in: the reducer pushes into this same array,
  // which is why the caller waits for its length.
  return submitted;
}

test.each([LIBRARY, CAMERA])('a photo is looked at, then sent by its address (choice %i)', async choice => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({assets: [{uri: 'file:///check.jpg'}]} as never);
  const submitted = await openSheet(choice);
  await screen.findByText('Looks good!');
  await readSheet();
  press(screen.getByText('Looks good!'));
  await waitFor(() => expect(submitted).toHaveLength(1));
  const {form, values} = submitted[0]!.payload;
  expect(form).toBe('bankAccountVerificationDocument');
  expect(values).toMatchObject({bankAccountId: 7, image: {uri: 'file:///check.jpg'}});
});

test('a library that does not open says so, and one that is left changes nothing', async () => {
  // Holds for one call only: the press inside openSheet fails, and the second press gets the
  // answer of a member who left the library.
  jest.mocked(launchImageLibraryAsync).mockRejectedValueOnce(new Error('no library'));
  await openSheet(LIBRARY);
  expect(await screen.findByText("That didn't work. Please try again.")).toBeTruthy();
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({assets: null, canceled: true});
  press(screen.getByText('Tap to upload document'));
  expect(screen.getByText('Tap to upload document')).toBeTruthy();
});
