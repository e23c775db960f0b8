import {
  drawnUpTo,
  ellipse,
  type Frame,
  filled,
  group,
  type Layer,
  moving,
  polyline,
  rectangle,
  saveAnimation,
  star,
  still,
  stroked,
} from './lottie';

/** Makes the animations that explain. Their last frame is a finished picture: whoever wants no motion sees only it. */
export function makeAnimations() {
  saveAnimation('uploadSuccess', uploadSuccess);
  saveAnimation('limitIncreasePending', walkingCloud);
  saveAnimation('cashbackTier1', cashbackTier(1));
  saveAnimation('cashbackTier2', cashbackTier(2));
}

const popped = (start: number) =>
  moving([start, [0, 0], 'slowing'], [start + 8, [112, 112], 'both'], [start + 13, [100, 100]]);

/** A sheet rises to its place and is ticked off. */
const uploadSuccess = {
  width: 139,
  height: 121,
  framesASecond: 30,
  lastFrame: 60,
  layers: [
    {
      ind: 1,
      ks: {p: still([94, 84]), s: popped(18)},
      shapes: [
        group(
          polyline([-8, 0.5], [-2.5, 6], [8.5, -5.5]),
          drawnUpTo(moving([26, [0], 'both'], [38, [100]])),
          stroked('white', 4.5),
        ),
        group(ellipse(36), filled('green')),
        group(ellipse(42), filled('white')),
      ],
    },
    {
      ind: 2,
      ks: {
        o: moving([0, [0], 'even'], [8, [100]]),
        p: moving([0, [66, 92], 'slowing'], [18, [66, 60]]),
      },
      shapes: [
        group(
          rectangle(24, 5, 2.5, [-9, -28]),
          rectangle(42, 5, 2.5, [0, -14]),
          rectangle(42, 5, 2.5, [0, -2]),
          rectangle(28, 5, 2.5, [-7, 10]),
          filled('lightBlue'),
        ),
        group(rectangle(70, 94, 8), filled('lightestBlue')),
      ],
    },
  ],
};

const STEP = 19;
/** Two strides, each of two steps. */
const WALK = STEP * 4;
/** What goes there and back with each stride. */
const swinging = (there: number[], back: number[]) =>
  moving(
    ...Array.from({length: 5}, (_, step): Frame => [step * STEP, step % 2 ? back : there, 'both']).map(
      (frame, step): Frame => (step === 4 ? [WALK, frame[1]] : frame),
    ),
  );

/** The knee bends while the leg comes forward, and is straight while it carries. */
const bending = (isForwardFirst: boolean) =>
  moving(
    ...[0, 1, 2, 3].flatMap((step): Frame[] => [
      [step * STEP, [6], 'both'],
      [(step + 0.5) * STEP, [(step % 2 === 0) === isForwardFirst ? 52 : 2], 'both'],
    ]),
    [WALK, [6]],
  );

function leg(ind: number, x: number, isForwardFirst: boolean): Layer[] {
  const [back, forward] = [[24], [-24]];
  const look = stroked(isForwardFirst ? 'royalBlue' : 'blue', 6);
  return [
    {
      ind: ind + 1,
      parent: ind,
      ks: {p: still([0, 19]), r: bending(isForwardFirst)},
      shapes: [group(polyline([0, 0], [0, 19], [8, 19]), look)],
    },
    {ind: ind + 2, parent: ind, ks: {}, shapes: [group(polyline([0, 0], [0, 19]), look)]},
    {
      ind,
      parent: 1,
      ks: {
        p: still([x, 24]),
        r: isForwardFirst ? swinging(back, forward) : swinging(forward, back),
      },
    },
  ];
}

/** A cloud on its way, for what takes a while. Layers without shapes move its body and its legs. */
const walkingCloud = {
  width: 175,
  height: 175,
  framesASecond: 30,
  lastFrame: WALK,
  layers: [
    ...leg(2, 10, false),
    {
      ind: 8,
      parent: 1,
      ks: {},
      shapes: [
        // Each puff is filled by itself: shapes that share a filling cut holes where they overlap.
        ...[
          ellipse(46, 46, [-34, 4]),
          ellipse(62, 62, [-10, -12]),
          ellipse(40, 40, [22, 2]),
          rectangle(84, 30, 15, [-14, 12]),
        ].map(puff => group(puff, filled('lightestBlue'))),
        ...[ellipse(50, 50, [26, -6]), ellipse(36, 36, [44, 9]), rectangle(60, 34, 17, [32, 10])].map(puff =>
          group(puff, filled('lightBlue')),
        ),
      ],
    },
    ...leg(5, -10, true),
    {
      ind: 1,
      ks: {
        p: moving(
          ...[0, 1, 2, 3].flatMap((step): Frame[] => [
            [step * STEP, [86, 88], 'both'],
            [(step + 0.5) * STEP, [86, 83], 'both'],
          ]),
          [WALK, [86, 88]],
        ),
      },
    },
  ] satisfies Layer[],
};

/** A coin of cash back turns over the stars that stand for the two tiers; those reached are lit. */
function cashbackTier(reached: 1 | 2) {
  const lastFrame = 90;
  const coin: Layer = {
    ind: 1,
    ks: {
      p: moving([0, [71.5, 58], 'both'], [45, [71.5, 53], 'both'], [lastFrame, [71.5, 58]]),
      s: moving(
        [20, [100, 100], 'gaining'],
        [30, [0, 100], 'slowing'],
        [40, [100, 100], 'gaining'],
        [50, [0, 100], 'slowing'],
        [60, [100, 100]],
      ),
    },
    shapes: [
      group(polyline([-10, 12], [10, -12]), stroked('darkGold', 5)),
      group(ellipse(9, 9, [-10, -8]), ellipse(9, 9, [10, 8]), stroked('darkGold', 5)),
      group(ellipse(64), filled('lightYellow')),
      group(ellipse(78), filled('richYellow')),
    ],
  };
  const stars = [1, 2].map((tier): Layer => {
    const start = 58 + tier * 6;
    const isReached = tier <= reached;
    return {
      ind: 1 + tier,
      ks: {
        p: still([tier === 1 ? 53 : 90, 118]),
        s: isReached
          ? moving([start, [100, 100], 'slowing'], [start + 6, [130, 130], 'both'], [start + 14, [100, 100]])
          : still([100, 100]),
      },
      shapes: [star(14), filled(isReached ? 'green' : 'lighterGray')],
    };
  });
  const sparks = [
    [17, 36],
    [126, 30],
    [22, 84],
    [122, 82],
  ].map(
    ([x, y], index): Layer => ({
      ind: 4 + index,
      ks: {
        p: still([x!, y!]),
        s: moving([0, [100, 100], 'both'], [20 + index * 14, [30, 30], 'both'], [lastFrame, [100, 100]]),
      },
      shapes: [ellipse(index % 2 ? 7 : 10), filled(index % 2 ? 'lightBlue' : 'lightGreen')],
    }),
  );
  return {width: 143, height: 143, framesASecond: 30, lastFrame, layers: [coin, ...stars, ...sparks]};
}
