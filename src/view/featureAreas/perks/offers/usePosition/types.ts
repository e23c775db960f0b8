import type {Position} from '#/services/deviceLocation';

interface NearbyPosition {
  /** It is not known yet whether the member lets the application know where they are. */
  isWaiting: boolean;
  /** Undefined where they don't. */
  position?: Position;
}

/** Where the member is, so that they see offers nearby. */
export type UsePosition = () => NearbyPosition;
