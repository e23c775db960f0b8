import type {CreditLineUpgrade} from '#/reducers/root/user';

/** What the reports say of a press on this page: where it was, and what the member was offered. */
export const offerTracking = (upgrade: CreditLineUpgrade | null, location: string, trigger = 'cta') => ({
  currentLine: upgrade?.originalLimit,
  location,
  offeredLineMax: upgrade?.offeredLimitMax,
  offeredLineMin: upgrade?.offeredLimitMin,
  scope: 'accounts',
  trigger,
});
