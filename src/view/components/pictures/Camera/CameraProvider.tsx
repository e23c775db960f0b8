/*
 * Holds the open request for a camera and shows the camera for as long as there is one. A request
 * is stored only after the permission was granted; a refusal brings an alert instead. Cancelling
 * and choosing a photo both clear the request, which brings the child back.
 */
import {lazy, type ReactElement, Suspense, useCallback, useMemo, useState} from 'react';
import {Alert, StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {logError} from '#/services/logger';
import {type CameraContextValue, type CameraOptions, type Photo, Provider} from './CameraContext';
import {cameraStyles} from './cameraStyles';
import {recordCamera} from './recordCamera';

/** The camera's library is loaded when it is first asked for: every sheet stands in a provider. */
const Camera = lazy(() => import('./Camera'));

interface CameraRequest extends CameraOptions {
  callback: (photo: Photo) => void;
}

/** Lets its child open the camera, which then takes the child's place until the member is done. */
export function CameraProvider({children}: {children: ReactElement}) {
  // Null means that the camera is closed.
  const [request, setRequest] = useState<CameraRequest | null>(null);
  // Depends on nothing that changes, so the context value stays the same object and its users do
  // not render again when the camera opens or closes.
  const showCameraWithOptions = useCallback<CameraContextValue['showCameraWithOptions']>(
    async (options, callback) => {
      if (await isCameraAllowed()) {
        setRequest({...options, callback});
        recordCamera(options.trackingLocation, 'permission-granted');
      } else {
        setRequest(null);
        Alert.alert(copy.camera.permissionNeeded);
        recordCamera(options.trackingLocation, 'permission-failed');
      }
    },
    [],
  );
  const camera = useMemo(() => ({showCameraWithOptions}), [showCameraWithOptions]);
  return (
    <Provider value={camera}>
      <View style={request ? styles.hidden : styles.shown}>{children}</View>
      {request && (
        <Suspense fallback={<View style={cameraStyles.background} />}>
          <Camera
            onCancel={() => setRequest(null)}
            onUsePhoto={photo => {
              // The camera closes before the callback runs; the request is still at hand here
              // because this closure keeps it.
              setRequest(null);
              request.callback(photo);
            }}
            trackingLocation={request.trackingLocation}
            type={request.type}
          />
        </Suspense>
      )}
    </Provider>
  );
}

/**
 * A failure to load the library or to ask counts as a refusal, so the caller gets an answer and
 * need not catch anything.
 */
async function isCameraAllowed(): Promise<boolean> {
  try {
    const {Camera: permissions} = await import('expo-camera');
    const {status} = await permissions.requestCameraPermissionsAsync();
    return status === 'granted';
  } catch (error) {
    logError(error, 'The camera permission could not be asked for');
    return false;
  }
}

/**
 * Hiding the child rather than removing it keeps its state, such as a half-filled form, while the
 * camera is open.
 */
const styles = StyleSheet.create({
  hidden: {display: 'none'},
  shown: {flex: 1, pointerEvents: 'box-none'},
});
