import {Image} from 'react-native';
import IMAGE_SOURCES from '#/view/styles/imageSources';

/** Fetches every picture ahead. Nobody waits for them, and one that fails is fetched when it shows. */
export function prefetchImages(): void {
  for (const source of Object.values(IMAGE_SOURCES)) Image.prefetch(source).catch(() => {});
}
