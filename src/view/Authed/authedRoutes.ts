import type {ComponentType} from 'react';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import type {IconName} from '#/view/components/icons/iconMap';
import {onDemand} from '#/view/components/loading/onDemand';
import {isWideWindow} from './isWideWindow';

/** One signed-in page. */
export interface AuthedRoute {
  key: string;
  location: string;
  /** Heads the page and names its tab. */
  title: string;
  /** Only tabs have one. */
  icon?: IconName;
  /** The page's content: `onDemand(async () => (await import('#/view/featureAreas/…')).Perks)`. */
  component: ComponentType & {preload?: () => Promise<unknown>};
  renderInNavBar: boolean;
  /** Opens at its top every time. */
  forgetScrollPosition?: boolean;
}

/** Every page of the signed-in frame, tabs first and in their order. */
export const authedRoutes: readonly [AuthedRoute, ...AuthedRoute[]] = [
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
    renderInNavBar: isWideWindow,
  },
  {
    key: 'verifyIdentity',
    location: routerPaths.verifyIdentity,
    title: copy.pages.verifyIdentity,
    component: onDemand(
      async () => (await import('#/view/featureAreas/auth/IdentityVerification')).IdentityVerification,
    ),
    renderInNavBar: false,
  },
  {
    key: 'personal',
    location: routerPaths.personalSettings,
    title: copy.settingsSections.personal,
    component: onDemand(
      async () => (await import('#/view/featureAreas/settings/personal/Personal')).Personal,
    ),
    renderInNavBar: false,
  },
  {
    key: 'addBankAccount',
    location: routerPaths.addBankAccount,
    title: copy.addBankAccount.addABankAccount,
    component: onDemand(
      async () => (await import('#/view/featureAreas/accounts/AddBankAccountPage')).AddBankAccountPage,
    ),
    renderInNavBar: false,
  },
  {
    key: 'notification-center',
    location: routerPaths.notificationCenterSettings,
    title: copy.settingsSections.notificationCenter,
    component: onDemand(
      async () =>
        (await import('#/view/featureAreas/settings/notifications/NotificationCenter')).NotificationCenter,
    ),
    renderInNavBar: false,
  },
  {
    key: 'help',
    location: routerPaths.help,
    title: copy.helpScreen.pageTitle,
    component: onDemand(async () => (await import('#/view/featureAreas/settings/Help')).Help),
    renderInNavBar: false,
  },
  {
    key: 'limit-increase',
    location: routerPaths.limitIncrease,
    title: copy.pages.limitIncrease,
    component: onDemand(
      async () => (await import('#/view/featureAreas/limitIncrease/CreditLimitIncrease')).CreditLimitIncrease,
    ),
    renderInNavBar: false,
  },
  {
    key: 'scheduledPayments',
    location: routerPaths.scheduledPayments,
    title: copy.pages.scheduledPayments,
    component: onDemand(
      async () => (await import('#/view/featureAreas/overview/ScheduledPayments')).ScheduledPayments,
    ),
    renderInNavBar: false,
  },
];

export const findAuthedRoute = (path: string) => authedRoutes.find(({location}) => location === path);

/** The page that a path shows: the home page when none has it. */
export const pageOf = (path: string) => (findAuthedRoute(path) ?? authedRoutes[0]).component;

/** Fetches a page before it shows. */
export const preloadPage = (path: string) => pageOf(path).preload?.();

export const getHeaderTitle = (path: string) => findAuthedRoute(path)?.title ?? copy.pages.overview;
