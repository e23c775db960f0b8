import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {box, fitted, inner, renderPicture} from './drawing';
import {assetFolder} from './folders';

/** The pictures by which devices know the application: the mark, in the room that each of them leaves it. */
const icons = [
  {name: 'icon', size: 1024, share: 0.72, isOpaque: true},
  // Android cuts its icons to the shape of the device; only the middle two thirds are sure to stay.
  {name: 'android-icon', size: 1024, share: 0.5, isOpaque: false},
  {name: 'splash', size: 640, share: 1, isOpaque: false},
  {name: 'favicon', size: 96, share: 1, isOpaque: false},
  // Android draws the icon of notices in one colour, wherever it has any.
  {name: 'notice-icon', size: 96, share: 1, isOpaque: false, isOutline: true},
];

/** Of the mark's round sky, in which the rest of it stands. */
const BACKGROUND = '#DCE8FD';

export function makeAppIcons() {
  mkdirSync(assetFolder, {recursive: true});
  const mark = readFileSync('scripts/artwork/mark.svg', 'utf8').replace(
    '<svg ',
    '<svg width="28" height="28" ',
  );
  const outline = mark.replace(BACKGROUND, 'none').replace(/#\w{6}/g, 'white');
  for (const {name, size, share, isOpaque, isOutline} of icons) {
    const area = {x: 0, y: 0, width: size, height: size};
    const drawing =
      (isOpaque ? box(area, 'white') : '') + fitted(isOutline ? outline : mark, inner(area, share));
    writeFileSync(join(assetFolder, `${name}.png`), renderPicture({width: size, height: size, drawing}, 1));
  }
}
