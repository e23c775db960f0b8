/*
 * Runs the provider and the camera together against a mocked expo-camera, from the request for
 * permission to the photo handed back. A small child component opens the camera, as a page would.
 * The triggers sent to the analytics are gathered in a list, which shows the order of the steps as
 * well as their number.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Camera as permissions} from 'expo-camera';
import {createElement} from 'react';
import {Alert, Text} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {CameraProvider, useCamera} from '.';

/**
 * Jest lifts the mock below above the imports and lets its factory use outer variables only if
 * their names begin with "mock".
 */
const mockPhoto = {format: 'jpg', height: 4, uri: 'file:///photo.jpg', width: 3};

jest.mock('expo-camera', () => {
  // Required in here because the lifted factory cannot use the imports of the module.
  const React = require('react');
  const CameraView = ({children, onCameraReady, ref}: Record<string, unknown>) => {
    // The camera reaches the preview through its ref, so the mock must offer the three methods
    // called on it.
    React.useImperativeHandle(ref, () => ({
      pausePreview: async () => {},
      resumePreview: async () => {},
      takePictureAsync: async () => mockPhoto,
    }));
    // Reports readiness on mount; until then the camera ignores a press for a picture.
    React.useEffect(onCameraReady, []);
    return children;
  };
  return {Camera: {requestCameraPermissionsAsync: jest.fn()}, CameraView};
});

const onPhoto = jest.fn();
/**
 * Shared by the tests, so openCamera empties it first.
 */
const triggers: unknown[] = [];

const Upload = () => {
  const {showCameraWithOptions} = useCamera();
  const open = () => showCameraWithOptions({trackingLocation: 'upload'}, onPhoto);
  return createElement(Text, {onPress: open}, 'Take photo');
};

async function openCamera(status: 'granted' | 'denied') {
  triggers.length = 0;
  jest
    .spyOn(analyticsEvents.FEATURE_INTERACTION, 'record')
    .mockImplementation(properties => triggers.push(properties?.trigger));
  jest.mocked(permissions.requestCameraPermissionsAsync).mockResolvedValue({status} as never);
  await render(createElement(CameraProvider, null, createElement(Upload)));
  await pressOn(screen.getByText('Take photo'));
}
/**
 * The asynchronous act lets the promises that a press starts settle before the test goes on.
 */
const pressOn = (element: ReturnType<typeof screen.getByText>) =>
  act(async () => {
    fireEvent.press(element, {nativeEvent: {}});
  });

test('hands over the photo that the member chose, after closing', async () => {
  await openCamera('granted');
  // The child is still mounted, but hidden, and the query passes over hidden elements.
  expect(screen.queryByText('Take photo')).toBeNull();
  await pressOn(screen.getByLabelText('Take a picture'));
  await pressOn(screen.getByText('Retake'));
  await pressOn(screen.getByLabelText('Take a picture'));
  await pressOn(screen.getByText('Use photo'));
  // Two pictures were taken, yet the callback ran once, with the photo alone.
  expect(onPhoto.mock.calls).toEqual([[mockPhoto]]);
  expect(screen.queryByText('Take photo')).toBeTruthy();
  const taken = ['picture-taken', 'picture-saved'];
  // The pair occurs twice: retaking leads through the same steps as the first picture.
  expect(triggers).toEqual(['permission-granted', ...taken, 'retake', ...taken, 'use-photo']);
});

test('stays closed without the permission, and says so', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await openCamera('denied');
  expect(alert).toHaveBeenCalledWith('You need to allow camera permissions to use the camera!');
  expect(screen.queryByText('Take photo')).toBeTruthy();
  expect(triggers).toEqual(['permission-failed']);
});
