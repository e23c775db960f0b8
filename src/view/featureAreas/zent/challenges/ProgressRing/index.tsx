import Svg, {Circle, Polygon} from 'react-native-svg';
import {arcOf, type ProgressRingProps, RING_SIZE, star, track, VIEW_BOX} from './drawing';

/** How much of a challenge is done. The text beside it says the same. */
export const ProgressRing = ({progress}: ProgressRingProps) => (
  <Svg height={RING_SIZE} viewBox={VIEW_BOX} width={RING_SIZE}>
    <Circle {...track} />
    {progress > 0 && <Circle {...arcOf(progress)} />}
    <Polygon {...star} />
  </Svg>
);
