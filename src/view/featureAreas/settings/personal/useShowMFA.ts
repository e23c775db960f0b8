import {hasEmailMFAClaimSelector, hasPhoneMFAClaimSelector} from '#/selectors/authClaims';
import {useAppSelector} from '#/view/hooks/store';

/**
 * Whether the member has to enter a code before a contact detail can be changed. Only a session that has proved the
 * phone number, and not the e-mail address, does without.
 */
export function useShowMFA(): boolean {
  const hasPhoneClaim = useAppSelector(hasPhoneMFAClaimSelector);
  const hasEmailClaim = useAppSelector(hasEmailMFAClaimSelector);
  return !hasPhoneClaim || hasEmailClaim;
}
