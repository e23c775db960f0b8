import type {Settings} from './read';

/** The page comes from the host that has the pictures. */
export const locatePictures = ({IMAGE_BASE_URL}: Settings): string => IMAGE_BASE_URL;
