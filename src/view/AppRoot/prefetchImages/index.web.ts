import {calm} from '#/services/calm';
import IMAGE_SOURCES from '#/view/styles/imageSources';

/** Has the browser fetch every picture ahead, whenever it has nothing better to do. */
export async function prefetchImages(): Promise<void> {
  await calm;
  for (const href of Object.values(IMAGE_SOURCES)) {
    document.head.append(Object.assign(document.createElement('link'), {href, rel: 'prefetch'}));
  }
}
