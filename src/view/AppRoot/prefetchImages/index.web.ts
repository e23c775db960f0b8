import {calm} from '#/services/calm';
import {pagePictures} from '#/view/styles/imageFileNames';
import {getImageUrl} from '#/view/styles/imageUrl';

/** Has the browser fetch the pictures of all pages ahead, whenever it has nothing better to do. */
export async function prefetchImages(): Promise<void> {
  await calm;
  for (const fileName of Object.values(pagePictures)) {
    document.head.append(
      Object.assign(document.createElement('link'), {href: getImageUrl(fileName), rel: 'prefetch'}),
    );
  }
}
