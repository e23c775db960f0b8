/*
 * Shows a live preview with a row of controls, and moves between two states that depend on whether
 * a photo is held. Without one the member can cancel, take a picture or switch cameras; with one
 * the row offers to retake it or use it. Taking a picture freezes the preview, and retaking sets
 * it going again. The component does not close itself: it calls back, and its parent removes it.
 * Each step is also reported under the location it was opened from.
 */
import {CameraView} from 'expo-camera';
import {useRef, useState} from 'react';
import {Dimensions, View} from 'react-native';
import {copy} from '#/copy/copy';
import {logError} from '#/services/logger';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Touchable} from '#/view/components/buttons/Touchable';
import {useSafeAreaInsets} from '#/view/components/layout/safeArea';
import {pointerOnly} from '#/view/components/press/pointerOnly';
import {Text} from '#/view/components/text/Text';
import {useBackButton} from '#/view/hooks/useBackButton';
import type {CameraOptions, Photo} from './CameraContext';
import {cameraStyles as styles} from './cameraStyles';
import {recordCamera} from './recordCamera';

interface CameraProps extends CameraOptions {
  onCancel: () => void;
  onUsePhoto: (photo: Photo) => void;
}

/** The full-screen camera: take a picture, look at it, then use it or take another. */
export default function Camera({onCancel, onUsePhoto, trackingLocation, type = 'back'}: CameraProps) {
  const preview = useRef<CameraView>(null);
  const {bottom} = useSafeAreaInsets();
  // Measured on the first render and kept for as long as the camera is open.
  const [{controlsHeight, previewHeight, spaceAbove}] = useState(() => measure(bottom));
  // Set once the preview says that it can take pictures.
  const [isReady, setReady] = useState(false);
  const [facing, setFacing] = useState(type);
  // Null while the preview is live; otherwise the picture waiting for a decision.
  const [photo, setPhoto] = useState<Photo | null>(null);
  const record = (trigger: string) => recordCamera(trackingLocation, trigger);

  const cancel = () => {
    record('cancel');
    onCancel();
  };
  // Leaves the same way as the cancel control, so this exit is reported too.
  useBackButton(() => {
    cancel();
    return true;
  });

  const takePicture = async () => {
    // The preview itself can still be pressed while a photo is shown; this check keeps such a
    // press from replacing it.
    if (!preview.current || !isReady || photo) return;
    try {
      const picture = await preview.current.takePictureAsync();
      record('picture-taken');
      // The camera may have been closed while the picture was being taken, hence the second look
      // at the ref. If taking or pausing fails, photo stays null and the controls for taking one
      // remain.
      await preview.current?.pausePreview();
      setPhoto(picture);
      record('picture-saved');
    } catch (error) {
      logError(error, 'The camera took no picture');
    }
  };
  const flip = () => {
    setFacing(facing === 'back' ? 'front' : 'back');
    record('flip-camera');
  };
  const retake = () => {
    // Clearing the photo brings back the first set of controls and lets takePicture through again.
    setPhoto(null);
    preview.current?.resumePreview();
    record('retake');
  };
  const choosePhoto = (chosen: Photo) => {
    record('use-photo');
    onUsePhoto(chosen);
  };

  return (
    <View style={styles.background}>
      <View style={[styles.preview, {marginTop: spaceAbove, maxHeight: previewHeight}]}>
        <CameraView facing={facing} onCameraReady={() => setReady(true)} ref={preview} style={styles.whole} />
        <Touchable {...pointerOnly} onPress={takePicture} style={styles.whole} />
      </View>
      <View style={[styles.controls, {height: controlsHeight, paddingBottom: bottom}]}>
        <View style={styles.control}>
          {photo ? (
            <TextControl label={copy.camera.retake} onPress={retake} />
          ) : (
            <TextControl label={copy.cancel} onPress={cancel} />
          )}
        </View>
        <View style={styles.control}>
          {!photo && (
            <PressableIcon
              accessibilityLabel={copy.camera.takePicture}
              color="white"
              iconName="ic_circle_empty"
              onPress={takePicture}
              size="large"
            />
          )}
        </View>
        <View style={styles.control}>
          {photo ? (
            <TextControl label={copy.camera.usePhoto} onPress={() => choosePhoto(photo)} />
          ) : (
            <PressableIcon
              accessibilityLabel={copy.camera.switchCamera}
              backgroundColor="darkGray"
              backgroundSize="large"
              color="white"
              iconName="ic_refresh"
              onPress={flip}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const TextControl = ({label, onPress}: {label: string; onPress: () => void}) => (
  <Touchable hitSlop={10} onPress={onPress}>
    <Text color="white">{label}</Text>
  </Touchable>
);

/**
 * Least height of the row of controls, before the phone's own bar is added.
 */
const LOWEST_CONTROLS = 64;

/**
 * The preview has the shape of a photo and stands in the middle of the window. On a low one it makes way for the controls,
 * which stand above the phone's own bar.
 */
function measure(barHeight: number) {
  // A window of 390 by 844 with a bar of 34 gives a preview of 520, controls of 162 and 162 above.
  // One of 375 by 540 without a bar wants a preview of 500 but keeps 64 for the controls: nothing
  // is left above, and the preview shrinks to 476.
  const {height, width} = Dimensions.get('window');
  const previewHeight = (width * 4) / 3;
  const controlsHeight = Math.max((height - previewHeight) / 2, LOWEST_CONTROLS + barHeight);
  return {controlsHeight, previewHeight, spaceAbove: Math.max(0, height - previewHeight - controlsHeight)};
}
