import {arcOf, type ProgressRingProps, RING_SIZE, star, track, VIEW_BOX} from './drawing';

/** How much of a challenge is done. Browsers draw it without a library. */
export const ProgressRing = ({progress}: ProgressRingProps) => (
  <svg aria-hidden="true" height={RING_SIZE} viewBox={VIEW_BOX} width={RING_SIZE}>
    <circle {...track} />
    {progress > 0 && <circle {...arcOf(progress)} />}
    <polygon {...star} />
  </svg>
);
