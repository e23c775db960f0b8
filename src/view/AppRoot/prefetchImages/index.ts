import {Image} from 'react-native';
import {pagePictures} from '#/view/styles/imageFileNames';
import {getImageUrl} from '#/view/styles/imageUrl';

/** Fetches the pictures of all pages ahead. Nobody waits for them, and one that fails is fetched when it shows. */
export function prefetchImages(): void {
  for (const fileName of Object.values(pagePictures)) Image.prefetch(getImageUrl(fileName)).catch(() => {});
}
