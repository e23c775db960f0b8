import {StyleSheet} from 'react-native';
import theme from '#/view/styles/theme';

export const cameraStyles = StyleSheet.create({
  /** Fills the space of the sheet. */
  background: {backgroundColor: theme.colors.absoluteBlack, flex: 1},
  /** The bar below the preview. */
  controls: {alignItems: 'center', flexDirection: 'row'},
  /** One control; all of a row are equally wide. */
  control: {alignItems: 'center', flex: 1, justifyContent: 'center'},
  preview: {flex: 1},
  /** The picture of the camera, and above it what takes the presses: the former holds no views. */
  whole: StyleSheet.absoluteFill,
});
