import {copy} from '#/copy/copy';

/** The quiet button of a sheet that has nothing to take back; for `cancelProps` of `ModalButtonSection`. */
export const closeButton = (onPress: () => void, location: string) => ({
  label: copy.cta.close,
  onPress,
  tracking: {location, trigger: 'close'},
});
