/*
 * Builds compound things as SVG text from boxes, discs, lines and ready-made signs. Each has its
 * own coordinates, starting near 0, 0, and whoever uses it fits it into the place it needs. Pieces
 * are joined in painting order, so moving one in a list changes what covers what; some open a
 * group that a later piece closes. The constants are put together while the module loads, so what
 * they use must be defined above them: the chip goes into the card, and the card into the pair of
 * cards.
 */
import theme from '../../src/view/styles/theme';
import {box, type Drawing, disc, fitted, line, sign, thing} from './drawing';

/** Things that the colour set lacks, drawn like its own: flat, in two or three tones. */

const at = (x: number, y: number, width: number, height: number) => ({x, y, width, height});

/**
 * The rectangle starts at .5 because a stroke of 1 lies half on each side of its path: so the
 * outline fills exactly 32 by 43, the size at which the card places the chip. It is drawn twice,
 * first as a full ground and then as a faint line over it.
 */
export const chip: Drawing = [
  `<rect x=".5" y=".5" width="31" height="42" rx="5.5" fill="${theme.colors.lightOrange}"/>`,
  `<g fill="none" stroke="${theme.colors.darkGold}" stroke-opacity=".4">`,
  '<rect x=".5" y=".5" width="31" height="42" rx="5.5"/>',
  '<path d="M11.5 1V42M20.5 1V42M1 14.5H31M1 28.5H31"/></g>',
].join('');

/** The members' card as the application shows it, upright. */
export const memberCard = (color: 'lightGreen' | 'lightYellow'): Drawing =>
  [
    box(at(0, 0, 200, 320), 'lighterGray', 16),
    box(at(1, 1, 198, 318), color, 15),
    `<path d="M1 282H199V304A15 15 0 0 1 184 319H16A15 15 0 0 1 1 304Z" fill="${theme.colors.white}"/>`,
    fitted(chip, at(122, 30, 32, 43)),
    box(at(16, 246, 84, 8), color === 'lightGreen' ? 'green' : 'darkGold', 4),
    box(at(136, 296, 48, 9), 'lighterGray', 4.5),
  ].join('');

/** Both cards of the programme. */
export const memberCards: Drawing = `<g transform="translate(140 0)">${memberCard('lightYellow')}</g>${memberCard('lightGreen')}`;

/**
 * The coin ends at 56 and the hand starts at 58, so the coin floats just above the palm. Together
 * they take 128 by 146.
 */
export const coinInHand: Drawing =
  fitted(thing('coin'), at(40, 0, 56, 56)) + fitted(thing('palm-up-hand'), at(0, 58, 128, 88));

/** A coin on its way into the pig. */
export const piggyBank: Drawing =
  fitted(thing('coin'), at(50, 0, 44, 44)) + fitted(thing('pig'), at(0, 28, 128, 100));

/** A card lying flat that pays no more. */
export const greyCard: Drawing = [
  box(at(0, 0, 200, 126), 'lighterGray', 12),
  box(at(0, 22, 200, 24), 'lightGray'),
  box(at(18, 68, 84, 12), 'white', 6),
  box(at(18, 92, 48, 12), 'white', 6),
].join('');

/** Ends what goes on behind it. */
export const stopSign: Drawing =
  fitted(sign('fill/octagon-fill', 'white'), at(0, 0, 100, 100)) +
  fitted(sign('fill/octagon-fill', 'firePink'), at(7, 7, 86, 86)) +
  box(at(28, 44, 44, 12), 'white', 6);

/** A cheque with one of the two numbers at its foot marked. */
export function cheque(marked: 'routing' | 'account'): Drawing {
  // Both bars share one height and one line, from 66 to 76, inside the white foot that begins at
  // 56. Only place, length and colour differ.
  const digits = (x: number, width: number, isMarked: boolean) =>
    box(at(x, 66, width, 10), isMarked ? 'blue' : 'lighterGray', 5);
  // The outline follows the grounds, so that they don't cover it. Its path lies .75 inside the
  // edge, half its width of 1.5, so it reaches just to 160 by 88 and isn't cut off.
  return [
    box(at(0, 0, 160, 88), 'lightestBlue', 8),
    box(at(12, 14, 52, 8), 'lightBlue', 4),
    box(at(118, 14, 30, 8), 'lightBlue', 4),
    box(at(12, 40, 92, 4), 'lightBlue', 2),
    box(at(116, 34, 32, 14), 'white', 3),
    box(at(0, 56, 160, 32), 'white', 8),
    line(
      'M4 .75H156A3.25 3.25 0 0 1 159.25 4V84A3.25 3.25 0 0 1 156 87.25H4A3.25 3.25 0 0 1 .75 84V4A3.25 3.25 0 0 1 4 .75Z',
      'lightBlue',
      1.5,
    ),
    digits(12, 56, marked === 'routing'),
    digits(76, 56, marked === 'account'),
  ].join('');
}

/**
 * The feet come first: the body covers them down to 116, and only the last 8 show. The door, the
 * disc, the cross and the hub share the centre 70, 58, so they have to move together.
 */
export const safe: Drawing = [
  box(at(14, 108, 22, 16), 'black', 4),
  box(at(104, 108, 22, 16), 'black', 4),
  box(at(0, 0, 140, 116), 'darkGray', 12),
  box(at(12, 12, 116, 92), 'lightGray', 6),
  box(at(20, 20, 100, 76), 'gray', 4),
  disc(at(47, 35, 46, 46), 'richYellow'),
  line('M70 42V74M54 58H86', 'darkGold', 6),
  disc(at(62, 50, 16, 16), 'darkGold'),
  box(at(8, 30, 8, 18), 'black', 3),
  box(at(8, 68, 8, 18), 'black', 3),
].join('');

/**
 * The coins are painted before the wallet, which hides them from 28 down and so makes them stick
 * out of it. The front starts 10 lower than the back, which leaves a darker strip as the rim.
 */
export const wallet: Drawing = [
  fitted(thing('coin'), at(20, 0, 44, 44)),
  fitted(thing('coin'), at(56, 8, 40, 40)),
  box(at(0, 28, 120, 78), 'royalBlue', 12),
  box(at(0, 38, 120, 68), 'blue', 12),
  box(at(80, 58, 40, 28), 'royalBlue', 10),
  disc(at(88, 65, 14, 14), 'richYellow'),
].join('');

/**
 * The body is 64 high and its tail reaches down to 82. The numbers 28, 50 and 72 are the centres
 * of the dots; taking 5 off gives the left edge of a disc 10 wide.
 */
export const bubble: Drawing = [
  `<path d="M20 0H80A20 20 0 0 1 100 20V44A20 20 0 0 1 80 64H40L20 82V64A20 20 0 0 1 0 44V20A20 20 0 0 1 20 0Z" fill="${theme.colors.blue}"/>`,
  ...[28, 50, 72].map(x => disc(at(x - 5, 27, 10, 10), 'white')),
].join('');

/** Streets from above with a place marked. */
export const map: Drawing = [
  `<clipPath id="map"><rect width="343" height="233" rx="16"/></clipPath><g clip-path="url(#map)">`,
  box(at(0, 0, 343, 233), 'lightestGreen'),
  box(at(206, 0, 137, 82), 'lightGreen'),
  `<path d="M-10 190C60 150 90 214 160 196S270 176 360 214V240H-10Z" fill="${theme.colors.lightBlue}"/>`,
  line('M-10 96H353M206 -10V176M92 -10V168M-10 40L92 52M206 140L353 128', 'white', 12),
  box(at(22, 112, 52, 28), 'lighterYellow', 4),
  box(at(112, 16, 76, 60), 'lighterYellow', 4),
  box(at(226, 106, 48, 20), 'lighterYellow', 4),
  disc(at(147, 62, 48, 48), 'white'),
  fitted(sign('fill/map-pin-fill', 'firePink'), at(126, 38, 90, 96)),
  '</g>',
].join('');
