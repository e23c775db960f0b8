import {Platform} from 'react-native';
import {openBrowserTab} from '#/actions/creators';
import {routerPaths} from '#/constants/routerPaths';
import {authTokenSelector} from '#/selectors/user';
import {getBaseURL} from '#/services/deepLinks';
import {withQuery} from '#/services/urls';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useLinkTo} from '#/view/hooks/useLinkTo';

/**
 * Gives what a control needs to lead to the check of the member's identity. Only the web application carries it out:
 * phones open it there and lend it their session. What is done on the way there can be added.
 */
export function useIdentityVerification() {
  const dispatch = useAppDispatch();
  const urlToken = useAppSelector(authTokenSelector);
  const linkTo = useLinkTo();
  return (onTheWay: () => void) => {
    if (Platform.OS === 'web') return linkTo(routerPaths.verifyIdentity, onTheWay);
    const onPress = () => {
      onTheWay();
      if (!urlToken) return;
      const page = `https://${getBaseURL()}${routerPaths.verifyIdentity}`;
      dispatch(openBrowserTab(withQuery(page, {urlToken, suppressVerificationModal: true})));
    };
    return {onPress};
  };
}
