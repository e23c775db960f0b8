import {settings} from '#/services/settings';
import {imageFileNames} from './imageFileNames';

export type ImageSourceKey = keyof typeof imageFileNames;

const getUrl = (fileName: string) => `${settings.IMAGE_BASE_URL}${fileName}`;

/** The address of every picture, by key. The start-up fetches them all ahead. */
const IMAGE_SOURCES = Object.fromEntries(
  Object.entries(imageFileNames).map(([key, fileName]) => [key, getUrl(fileName)]),
) as Readonly<Record<ImageSourceKey, string>>;

export default IMAGE_SOURCES;

/** Tests a key that was put together at run time. */
export const isImageSourceKey = (key: string): key is ImageSourceKey => Object.hasOwn(imageFileNames, key);
