/*
 * A press on the box offers the sources, and the chosen one opens the camera or the photo library.
 * Either way onChoose gets an image with only a uri, and library failures go to onFail under the
 * step that failed. The box stores nothing: the parent keeps the document.
 */
import {Alert, Platform} from 'react-native';
import {copy} from '#/copy/copy';
import {noteOwnWindow} from '#/services/ownWindow';
import {Touchable} from '#/view/components/buttons/Touchable';
import {useCamera} from '#/view/components/pictures/Camera';
import {trackedPress} from '#/view/components/press/trackedPress';
import {showActionSheet} from '../ActionSheet/showActionSheet';
import {TRACKING_LOCATION} from '../trackingLocation';
import {boxStyles as styles} from './boxStyles';
import type {UploadBoxProps} from './types';

const {cancel, chooseFromLibrary, takePhoto} = copy.verificationRequired;

/** Where the member chooses a document: with the camera or among the photos of the phone. */
export function UploadBox({children, disabled, onChoose, onFail}: UploadBoxProps) {
  const {showCameraWithOptions} = useCamera();
  const openCamera = () =>
    showCameraWithOptions({trackingLocation: TRACKING_LOCATION}, ({uri}) =>
      onChoose('take-picture', {image: {uri}}),
    );
  const openLibrary = async () => {
    // A failed request for permission is reported, yet the library is still tried, so one press
    // can lead to onFail and then to onChoose.
    await askForPhotos().catch(error => onFail('allow-image-picker', error));
    try {
      // A member who leaves the library gives no assets, and then neither callback runs.
      const assets = await pickPhoto();
      if (assets?.[0]) onChoose('image-picker', {image: {uri: assets[0].uri}});
    } catch (error) {
      onFail('image-picker', error);
    }
  };
  // The position in options picks the function, so both lists must keep the same order: 0 is the
  // camera, 1 the library. Cancel, at 2, finds no function and does nothing.
  const offerSources = () =>
    showActionSheet({cancelButtonIndex: 2, options: [takePhoto, chooseFromLibrary, cancel]}, index =>
      [openCamera, openLibrary][index]?.(),
    );
  return (
    <Touchable
      accessibilityRole="button"
      disabled={disabled}
      onPress={trackedPress({location: TRACKING_LOCATION, trigger: 'upload-file'}, offerSources)}
      style={[styles.box, styles.tall]}
    >
      {children}
    </Touchable>
  );
}

async function pickPhoto() {
  const {launchImageLibraryAsync} = await import('expo-image-picker');
  // Noted before the library opens and ended in the finally block, so that a library that fails
  // doesn't stay noted.
  const noteClosed = noteOwnWindow();
  try {
    return (await launchImageLibraryAsync({mediaTypes: 'images'})).assets;
  } finally {
    noteClosed();
  }
}

/** The library opens all the same: it shows the photos that the member allows. */
async function askForPhotos() {
  if (Platform.OS !== 'ios') return;
  const {requestMediaLibraryPermissionsAsync} = await import('expo-image-picker');
  const {status} = await requestMediaLibraryPermissionsAsync();
  // Doesn't wait for the alert to be closed: the caller goes on to the library at once.
  if (status !== 'granted') Alert.alert(copy.verificationRequired.photosPermissionNeeded);
}
