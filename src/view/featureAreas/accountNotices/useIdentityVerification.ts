import {Platform} from 'react-native';
import {openBrowserTab, setRoute} from '#/actions/creators';
import {routerPaths} from '#/constants/routerPaths';
import {authTokenSelector} from '#/selectors/user';
import {getBaseURL} from '#/services/deepLinks';
import {withQuery} from '#/services/urls';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';

/**
 * Gives what leads to the check of the member's identity. Only the web application carries it out: phones open it
 * there and lend it their session.
 */
export function useIdentityVerification() {
  const dispatch = useAppDispatch();
  const urlToken = useAppSelector(authTokenSelector);
  return () => {
    if (Platform.OS === 'web') {
      dispatch(setRoute(routerPaths.verifyIdentity));
    } else if (urlToken) {
      const page = `https://${getBaseURL()}${routerPaths.verifyIdentity}`;
      dispatch(openBrowserTab(withQuery(page, {urlToken, suppressVerificationModal: true})));
    }
  };
}
