import {imageFileNames} from './imageFileNames';
import {getImageUrl} from './imageUrl';

type ImageSourceKey = keyof typeof imageFileNames;

/** The address of every picture, by key. */
const IMAGE_SOURCES = Object.fromEntries(
  Object.entries(imageFileNames).map(([key, fileName]) => [key, getImageUrl(fileName)]),
) as Readonly<Record<ImageSourceKey, string>>;

export default IMAGE_SOURCES;

/** Tests a key that was put together at run time. */
export const isImageSourceKey = (key: string): key is ImageSourceKey => Object.hasOwn(imageFileNames, key);
