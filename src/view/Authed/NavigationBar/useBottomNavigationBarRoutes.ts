import {shouldShowAccountsAlertSelector} from '#/selectors/institutions';
import {useAppSelector} from '#/view/hooks/store';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {authedRoutes, type Tab} from '../authedRoutes';
import {useIsWideWindow} from '../useIsWideWindow';
import {useHasZentTab} from './useHasZentTab';

export interface NavigationRoute extends Tab {
  /** Shows the alert dot. */
  isAlert?: boolean;
}

/** What the tab bar and the side menu offer the member right now. */
export function useBottomNavigationBarRoutes(): NavigationRoute[] {
  const showZent = useHasZentTab();
  const isRelinkingOffered = useFeatureFlag('BANK_RELINKING');
  const isConnectionBroken = useAppSelector(shouldShowAccountsAlertSelector);
  const showAccountsAlert = Boolean(isConnectionBroken && isRelinkingOffered);
  return getBottomNavigationBarRoutes(showZent, showAccountsAlert, useIsWideWindow());
}

export const getBottomNavigationBarRoutes = (
  showZent: boolean,
  showAccountsAlert: boolean,
  isWideWindow = false,
): NavigationRoute[] =>
  authedRoutes
    .filter(route => 'icon' in route)
    .filter(({renderInNavBar}) => isWideWindow || renderInNavBar !== 'whenWide')
    .filter(({key}) => showZent || key !== 'zent')
    .map(route => (route.key === 'accounts' ? {...route, isAlert: showAccountsAlert} : route));
