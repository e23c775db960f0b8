/*
 * Composes pieces of SVG text into pictures of a fixed size and writes them out, so that each
 * entry in the table of image file names gets a file. The table of pictures is built once, while
 * the module loads: the helpers above it fit a drawing into a share of its frame and join pieces
 * in painting order, later ones on top. makePictures then renders that table, and saves the sample
 * logos as files, as base64 in a JSON file and as a TypeScript constant. The paths spelled out
 * here are relative, so the script has to run from the root of the repository.
 */
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {bankNames, logoNames, logoPath} from '../../src/mocks/logoNames';
import {imageFileNames} from '../../src/view/styles/imageFileNames';
import type {ColorName} from '../../src/view/styles/theme';
import {
  type Area,
  box,
  type Drawing,
  disc,
  fitted,
  inner,
  lettering,
  line,
  type Picture,
  renderPicture,
  sign,
  thing,
} from './drawing';
import {pictureFolder} from './folders';
import {
  bubble,
  cheque,
  chip,
  coinInHand,
  greyCard,
  map,
  memberCard,
  memberCards,
  piggyBank,
  safe,
  stopSign,
  wallet,
} from './things';

/**
 * The frame from which the helpers derive their areas. Its origin is always 0, 0, so a caller that
 * needs another place overrides x, as the row of discs does.
 */
const whole = (width: number, height: number): Area => ({x: 0, y: 0, width, height});
/**
 * Returns the text of the file as it is. The table below calls this while the module loads, so a
 * missing file fails the import and not only the drawing.
 */
const svgFile = (name: string): Drawing => readFileSync(join('scripts/artwork', name), 'utf8');

/** One thing on a transparent ground. */
const alone = (width: number, height: number, drawing: Drawing, share = 0.85): Picture => ({
  width,
  height,
  drawing: fitted(drawing, inner(whole(width, height), share)),
});

/** One thing on a disc, as rows show it. */
const onDisc = (color: ColorName, drawing: Drawing): Picture => ({
  width: 48,
  height: 48,
  drawing: disc(whole(48, 48), color) + fitted(drawing, inner(whole(48, 48), 0.6)),
});

/** A sign of the icon set in its own box, as the icon font would draw it. */
const icon = (size: number, file: string, color: ColorName, ground?: ColorName): Picture => ({
  width: size,
  height: size,
  drawing:
    (ground ? disc(inner(whole(size, size), 0.6), ground) : '') +
    `<g transform="scale(${size / 256})">${sign(file, color)}</g>`,
});

/** One thing with a small second one before its lower right corner. */
function marked(width: number, height: number, drawing: Drawing, mark: Drawing): Picture {
  // The shorter side decides, so that the mark keeps its proportion in a wide picture: at 245.94
  // by 140.5 this gives 119.425, and a mark of 47.77.
  const size = Math.min(width, height) * 0.85;
  const area = inner(whole(width, height), 0.85);
  const markSize = size * 0.4;
  // The first thing gives up a little room at the right and at the bottom, so that the mark juts
  // out past it. In a picture of 48 by 48 the mark measures 16.32, and the box of the thing
  // shrinks by 3.264 in width and 1.632 in height.
  const left = {...area, width: area.width - markSize * 0.2, height: area.height - markSize * 0.1};
  // The mark comes second because SVG paints in the order of the text. Its box ends at the right
  // and lower edges of the full area, and covers the other box by four fifths of its own width and
  // nine tenths of its height.
  return {
    width,
    height,
    drawing:
      fitted(drawing, left) +
      fitted(mark, {
        x: area.x + area.width - markSize,
        y: area.y + area.height - markSize,
        width: markSize,
        height: markSize,
      }),
  };
}

/** Says what happens to the thing that it marks. */
const mark = (file: string, color: ColorName): Drawing =>
  disc(whole(100, 100), 'white') +
  disc(inner(whole(100, 100), 0.88), color) +
  fitted(sign(`bold/${file}-bold`, 'white'), inner(whole(100, 100), 0.46));

/** Two things that belong together. */
function joined(width: number, height: number, first: Drawing, second: Drawing): Picture {
  // Only x is taken out: y, height and width stay in the rest, and both things spread it below,
  // each with an x and a width of its own.
  const {x, ...area} = inner(whole(width, height), 0.85);
  // Two sides take 82 % of the area, which leaves 18 % between the things for the line to show.
  const side = area.width * 0.41;
  const middle = height / 2;
  // The line runs from the centre of the first box to the centre of the second and is painted
  // first, so that the things hide its ends. Its width grows with the picture: 143 / 28 is about
  // 5.1.
  return {
    width,
    height,
    drawing:
      line(`M${x + side / 2} ${middle}H${width - x - side / 2}`, 'blue', width / 28) +
      fitted(first, {...area, x, width: side}) +
      fitted(second, {...area, x: width - x - side, width: side}),
  };
}

/** Discs of the height of the picture, from edge to edge. */
function row(width: number, height: number, pictures: Picture[]): Picture {
  // Spreads the left edges so that the last disc ends exactly at the right edge. For three discs
  // in 189 by 54 the step is (189 - 54) / 2 = 67.5, which puts them at 0, 67.5 and 135, and 135 +
  // 54 = 189. It takes at least two pictures, as one would divide by zero.
  const step = (width - height) / (pictures.length - 1);
  // Only the drawing of each picture is used; its own width and height are dropped, and a square
  // as high as the row takes their place.
  return {
    width,
    height,
    drawing: pictures
      .map(({drawing}, index) => fitted(drawing, {...whole(height, height), x: step * index}))
      .join(''),
  };
}

/**
 * A thing on a coin-like disc: shares of 0.9 and 0.8 of 80 make discs of 72 and 64, so a ring 4
 * wide remains around the lighter one.
 */
const badge = (drawing: Drawing): Picture => ({
  width: 80,
  height: 80,
  drawing:
    disc(inner(whole(80, 80), 0.9), 'richYellow') +
    disc(inner(whole(80, 80), 0.8), 'lightYellow2') +
    fitted(drawing, inner(whole(80, 80), 0.48)),
});

/** A picture of the carousel that greets new members. */
const greeting = (color: ColorName, drawing: Drawing): Picture => ({
  width: 500,
  height: 400,
  drawing:
    box({x: 30, y: 20, width: 440, height: 360}, color, 32) + fitted(drawing, inner(whole(500, 400), 0.6)),
});

/**
 * A letter on a disc that fills the frame. It returns a whole picture, so that it can be saved as
 * a file of its own or lend its drawing to another size.
 */
const initial = (letter: string, ground: ColorName, ink: ColorName): Picture => ({
  width: 48,
  height: 48,
  drawing: disc(whole(48, 48), ground) + lettering(letter, whole(48, 48), ink, 22),
});

/**
 * Pairs of ground and ink. The position in this list is what a name chooses, so adding, removing
 * or moving a pair gives other colours to logos that exist already.
 */
const signColors: [ColorName, ColorName][] = [
  ['lightYellow', 'darkGold'],
  ['lightestBlue', 'royalBlue'],
  ['lightOrange', 'darkGold'],
  ['lightGreen', 'darkGreen'],
];

/** The sign of a merchant or a bank: its initial, in colours that its name chooses. */
function signOf(name: string): Picture {
  // Weighs each letter by its place, so that the order of the letters counts too. "Summit" gives
  // 83 + 234 + 327 + 436 + 525 + 696 = 2301.
  const sum = [...name].reduce((total, letter, index) => total + letter.charCodeAt(0) * (index + 1), 0);
  // The remainder is always a valid index, which is why the lookup may assert a value. 2301 % 4 is
  // 1, so "Summit" gets royal blue on the lightest blue; the same name has the same colours at
  // every run.
  return initial(name.charAt(0), ...signColors[sum % signColors.length]!);
}

/**
 * Has fixed colours instead of those its name would choose. The table scales this one drawing to
 * 50, 15 and 43.
 */
const zodiz = initial('Z', 'richYellow', 'black');
/**
 * These marks are shared by several pictures. They are built at load, so they have to stand below
 * the helper that makes them and above the table.
 */
const raise = mark('arrow-up', 'green');
const renew = mark('arrows-clockwise', 'blue');

/** The pictures that pages or the catalogue show, by key. All others get a placeholder. */
const pictures: {[Key in keyof typeof imageFileNames]?: Picture} = {
  brandMark: {width: 256, height: 256, drawing: svgFile('mark.svg')},
  headerLogo: {width: 80, height: 30, drawing: svgFile('word-mark.svg')},

  checkedCheckbox: icon(24, 'fill/check-circle-fill', 'blue', 'white'),
  emptyGrayCircle: icon(24, 'regular/circle', 'lightGray'),
  error: icon(24, 'fill/warning-circle-fill', 'errorText', 'white'),
  faceIDWhite: icon(52, 'regular/scan-smiley', 'white'),
  fingerprintIDWhite: icon(52, 'regular/fingerprint', 'white'),
  statementDownload: alone(15, 17, sign('bold/download-simple-bold', 'black'), 0.95),
  slash: {width: 23, height: 47, drawing: line('M19 4L4 43', 'lightGray', 2)},
  creditCardChip: {width: 32, height: 43, drawing: chip},
  visaLogoGray: {width: 70, height: 23, drawing: lettering('NETWORK', whole(70, 23), 'gray', 13, 1)},

  accountCreated: onDisc('lightYellow', thing('identification-card')),
  approved: onDisc('lightGreen', thing('thumbs-up')),
  cardActivated: onDisc('lightestBlue', thing('party-popper')),
  cardShipped: onDisc('lightGreen', thing('incoming-envelope')),
  feedAlert: onDisc('lightestBlue', thing('hourglass-done')),
  doshAppleMusic: onDisc('lightestBlue', thing('headphone')),
  doshOakley: onDisc('lightYellow', thing('sunglasses')),
  doshSafeway: onDisc('lightGreen', thing('basket')),
  zodizHomePageCardLogo: alone(50, 50, zodiz.drawing, 1),
  zodizHomePageTransactionLogo: alone(15, 15, zodiz.drawing, 1),
  zodizPerksPageCardLogo: alone(43, 43, zodiz.drawing, 1),
  bankLogos: row(189, 54, ['Lakeside', 'Summit', 'Harbor'].map(signOf)),
  moveSubscriptions: row(174, 48, [
    onDisc('lightestBlue', thing('headphone')),
    onDisc('lightYellow', thing('clapper-board')),
    onDisc('lightGreen', thing('newspaper')),
  ]),

  alertBird: alone(24, 24, thing('bird'), 1),
  tree: alone(24, 26, thing('deciduous-tree'), 1),
  bankBuilding: alone(48, 48, thing('classical-building')),
  incomeVerification: marked(48, 48, thing('coin'), mark('check', 'green')),
  incomeUpdate: alone(160, 128, safe),

  routingNumberCheque: alone(84, 84, cheque('routing'), 0.95),
  accountNumberCheque: alone(84, 84, cheque('account'), 0.95),
  uploadDocument: marked(143, 143, thing('page-facing-up'), raise),

  autopayIntro: marked(143, 143, thing('spiral-calendar'), renew),
  headsUp: alone(143, 143, thing('megaphone')),
  linkAccounts: joined(143, 143, thing('classical-building'), thing('credit-card')),
  piggyBank: alone(143, 143, piggyBank),
  pushNotifications: marked(143, 143, thing('mobile-phone'), thing('bell')),
  refreshingPhone: marked(139, 143, thing('mobile-phone'), renew),
  spendingPlanner: marked(143, 143, thing('spiral-notepad'), thing('coin')),
  sun: alone(143, 143, thing('sun')),
  talkingPhone: joined(175, 175, thing('mobile-phone'), bubble),
  handWithPhone: alone(175, 175, thing('selfie')),
  referFriend: alone(175, 175, thing('people-hugging')),
  peaceHand: alone(175, 152, thing('victory-hand')),
  perksHeader: alone(111, 99, wallet),
  cashbackRedeemedModal: alone(149, 162, coinInHand),
  doshDeactivated: marked(175, 175, thing('shopping-bags'), mark('exclamation-mark', 'firePink')),
  locationPermission: {width: 343, height: 233, drawing: map},

  cardBlocked: marked(200, 200, greyCard, stopSign),
  deactivated: marked(245.94, 140.5, greyCard, mark('x', 'firePink')),
  t1aTransition2: alone(185, 293, memberCard('lightGreen'), 1),
  zentUpgradeCard: alone(59, 135, memberCard('lightYellow'), 1),

  creditLimitIncrease: alone(143, 143, thing('party-popper')),
  creditLineUpgradeApproved: alone(200, 200, thing('thumbs-up')),
  preapproved2: marked(175, 175, thing('credit-card'), raise),
  twoHandsPreapproved: alone(143, 143, thing('raising-hands')),
  zentLimitIncrease: marked(113, 157, memberCard('lightGreen'), raise),
  zentLimitIncreaseOffer: alone(133, 170, thing('wrapped-gift')),

  welcomeToZent: alone(100, 100, thing('bullseye')),
  zentWelcome: alone(175, 175, thing('waving-hand')),
  zentStep1: marked(175, 175, thing('spiral-calendar'), mark('check', 'green')),
  zentStep2: alone(175, 175, thing('chart-increasing')),
  zentStep3: alone(175, 175, thing('rocket')),
  zentAutopayChallengeSuccess: badge(thing('spiral-calendar')),
  zentBankLinkingChallengeSuccess: badge(thing('classical-building')),
  zentCreditBuilderChallenge: badge(thing('seedling')),
  zentChallengeCongratulations: alone(144, 144, thing('trophy')),

  splash1: greeting('lightestBlue', memberCards),
  splash2: greeting('lightYellow', wallet),
  splash3: greeting('lightGreen', thing('spiral-calendar')),
  splash4: greeting('lightestBlue', thing('seedling')),
};

/**
 * Keeps a file in place for keys without a drawing, so that whatever refers to the file by its
 * name still finds one.
 */
const placeholder: Picture = {width: 1, height: 1, drawing: ''};

/** Draws every picture of the table, and the logos of the sample merchants and banks. */
export function makePictures() {
  // Writing a file creates no folder, so this has to come first. The recursive option also makes
  // the parent folder, and accepts folders that are there already.
  mkdirSync(join(pictureFolder, 'logos'), {recursive: true});
  // Overwrites a file of the same name without asking; the order of the loops below relies on
  // that.
  const save = (name: string, picture: Picture) =>
    writeFileSync(join(pictureFolder, name), renderPicture(picture));

  // Some files serve two keys, so the drawn ones are saved last.
  for (const fileName of Object.values(imageFileNames)) save(decodeURIComponent(fileName), placeholder);
  // Object.keys gives plain strings, hence the cast. The name has to be decoded just as in the
  // loop above, or the drawing would land beside its placeholder: "a%20b" stands for a file named
  // "a b".
  for (const key of Object.keys(pictures) as (keyof typeof pictures)[]) {
    save(decodeURIComponent(imageFileNames[key]), pictures[key]!);
  }
  for (const name of logoNames) save(logoPath(name), signOf(name));

  // Uses the same function as the logo files, so a bank looks alike in both places. The base64
  // helper is a constant defined further down, which works because this runs only after the module
  // has loaded.
  const bankLogos = Object.fromEntries(bankNames.map(name => [name, base64Of(signOf(name))]));
  writeFileSync('src/mocks/bankLogos.json', `${JSON.stringify(bankLogos, null, 2)}\n`);
  // The scale of 96 / 256 is 0.375, which takes the mark from 256 to 96. Base64 contains no quote
  // or backslash, so the text can stand between single quotes as it is. Line breaks and indents
  // inside the template end up in the written file.
  writeFileSync(
    'src/constants/tovraLogo.ts',
    `/** The logo of the member's own card among linked accounts, in the form of those of banks. Drawn by the artwork script. */
export const tovraLogoBase64String =
  '${base64Of(pictures.brandMark!, 96 / 256)}';
`,
  );
}

/** Linked banks send their logos in this form. */
const base64Of = (picture: Picture, scale?: number) =>
  Buffer.from(renderPicture(picture, scale)).toString('base64');
