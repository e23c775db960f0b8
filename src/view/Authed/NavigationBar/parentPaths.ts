import {routerPaths} from '#/constants/routerPaths';

/** The pages that stand below another one, with the page that their back arrow leads to. */
export const parentPaths: Readonly<Record<string, string | undefined>> = {
  [routerPaths.limitIncrease]: routerPaths.accounts,
  [routerPaths.personalSettings]: routerPaths.settings,
  [routerPaths.notificationCenterSettings]: routerPaths.settings,
  [routerPaths.help]: routerPaths.settings,
  [routerPaths.scheduledPayments]: routerPaths.payments,
};
