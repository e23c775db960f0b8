import type {ComponentType} from 'react';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import type {IconName} from '#/view/components/icons/iconMap';
import {onDemand} from '#/view/components/loading/onDemand';

interface Page {
  key: string;
  location: string;
  /** Heads the page and names its tab. */
  title: string;
  /** The page's content: `onDemand(async () => (await import('#/view/featureAreas/…')).Perks)`. */
  component: ComponentType & {preload?: () => Promise<unknown>};
  /** Opens at its top every time. */
  forgetScrollPosition?: boolean;
}

export interface Tab extends Page {
  icon: IconName;
  /** Narrow windows have the way to the settings elsewhere. */
  renderInNavBar: true | 'whenWide';
}

interface PageWithoutTab extends Page {
  /** Where its back arrow leads. Without one it has the way to the settings there, as tabs do. */
  parent: string | null;
}

/** Every page of the signed-in frame, tabs first and in their order. */
export const authedRoutes: readonly [Tab, ...(Tab | PageWithoutTab)[]] = [
  {
    key: 'overview',
    location: routerPaths.overview,
    title: copy.pages.overview,
    icon: 'ic_dashboard_desktop',
    component: onDemand(async () => (await import('#/view/featureAreas/overview/Dashboard')).Dashboard),
    renderInNavBar: true,
  },
  {
    key: 'payments',
    location: routerPaths.payments,
    title: copy.pages.payments,
    icon: 'ic_payments',
    component: onDemand(
      async () => (await import('#/view/featureAreas/payments/PaymentScreen')).PaymentScreen,
    ),
    renderInNavBar: true,
    forgetScrollPosition: true,
  },
  {
    key: 'accounts',
    location: routerPaths.accounts,
    title: copy.pages.accounts,
    icon: 'ic_loans',
    component: onDemand(async () => (await import('#/view/featureAreas/accounts/Accounts')).Accounts),
    renderInNavBar: true,
  },
  {
    key: 'zent',
    location: routerPaths.zent,
    title: copy.pages.zent,
    icon: 'ic_zent_nav',
    component: onDemand(async () => (await import('#/view/featureAreas/zent/Zent')).Zent),
    renderInNavBar: true,
  },
  {
    key: 'insights',
    location: routerPaths.insights,
    title: copy.pages.insights,
    icon: 'ic_investments',
    component: onDemand(async () => (await import('#/view/featureAreas/insights/Insights')).Insights),
    renderInNavBar: true,
  },
  {
    key: 'perks',
    location: routerPaths.perks,
    title: copy.pages.perks,
    icon: 'ic_rewards',
    component: onDemand(async () => (await import('#/view/featureAreas/perks/Perks')).Perks),
    renderInNavBar: true,
  },
  {
    key: 'settings',
    location: routerPaths.settings,
    title: copy.pages.settings,
    icon: 'ic_settings',
    component: onDemand(async () => (await import('#/view/featureAreas/settings/Settings')).Settings),
    renderInNavBar: 'whenWide',
  },
  {
    key: 'verifyIdentity',
    location: routerPaths.verifyIdentity,
    parent: null,
    title: copy.pages.verifyIdentity,
    component: onDemand(
      async () => (await import('#/view/featureAreas/auth/IdentityVerification')).IdentityVerification,
    ),
  },
  {
    key: 'personal',
    location: routerPaths.personalSettings,
    parent: routerPaths.settings,
    title: copy.settingsSections.personal,
    component: onDemand(
      async () => (await import('#/view/featureAreas/settings/personal/Personal')).Personal,
    ),
  },
  {
    key: 'addBankAccount',
    location: routerPaths.addBankAccount,
    parent: null,
    title: copy.addBankAccount.addABankAccount,
    component: onDemand(
      async () => (await import('#/view/featureAreas/accounts/AddBankAccountPage')).AddBankAccountPage,
    ),
  },
  {
    key: 'notification-center',
    location: routerPaths.notificationCenterSettings,
    parent: routerPaths.settings,
    title: copy.settingsSections.notificationCenter,
    component: onDemand(
      async () =>
        (await import('#/view/featureAreas/settings/notifications/NotificationCenter')).NotificationCenter,
    ),
  },
  {
    key: 'help',
    location: routerPaths.help,
    parent: routerPaths.settings,
    title: copy.helpScreen.pageTitle,
    component: onDemand(async () => (await import('#/view/featureAreas/settings/Help')).Help),
  },
  {
    key: 'limit-increase',
    location: routerPaths.limitIncrease,
    parent: routerPaths.accounts,
    title: copy.pages.limitIncrease,
    component: onDemand(
      async () => (await import('#/view/featureAreas/limitIncrease/CreditLimitIncrease')).CreditLimitIncrease,
    ),
  },
  {
    key: 'scheduledPayments',
    location: routerPaths.scheduledPayments,
    parent: routerPaths.payments,
    title: copy.pages.scheduledPayments,
    component: onDemand(
      async () => (await import('#/view/featureAreas/overview/ScheduledPayments')).ScheduledPayments,
    ),
  },
];

export const findAuthedRoute = (path: string) => authedRoutes.find(({location}) => location === path);

/** The page above the one that a path shows, if any. */
export function parentOf(path: string) {
  const route = findAuthedRoute(path);
  return route && 'parent' in route ? route.parent : null;
}

/** The page that a path shows: the home page when none has it. */
export const pageOf = (path: string) => (findAuthedRoute(path) ?? authedRoutes[0]).component;

/** Fetches a page before it shows. */
export const preloadPage = (path: string) => pageOf(path).preload?.();

export const getHeaderTitle = (path: string) => findAuthedRoute(path)?.title ?? copy.pages.overview;
