import {makeAnimations} from './animations';
import {makeAppIcons} from './appIcons';
import {makeConfetti} from './confetti';
import {makeIconFont} from './iconFont';
import {makePictures} from './pictures';
import {makeTextFonts} from './textFonts';

/** Makes every font, picture and animation anew. What it makes is committed, so builds never run it. */
async function makeArtwork() {
  await makeTextFonts();
  await makeIconFont();
  makePictures();
  makeAppIcons();
  makeConfetti();
  makeAnimations();
}

void makeArtwork();
