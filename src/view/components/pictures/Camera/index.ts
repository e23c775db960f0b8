export {
  Consumer,
  type Photo,
  Provider,
  useCamera,
} from './CameraContext';
export {CameraProvider} from './CameraProvider';
