import type {SegmentInterface} from '../outsideServices';

/** Null without a write key for this platform: the application then runs without analytics. */
export type CreateSegmentClient = () => SegmentInterface | null;
