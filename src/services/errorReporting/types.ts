import type {SentryInterface} from '../outsideServices';

/** What every report of this run is marked with. */
type ReportTags = Record<string, string | boolean | undefined>;

/** Null without an address to report to. */
export type StartErrorReporting = (tags: ReportTags) => SentryInterface | null;
