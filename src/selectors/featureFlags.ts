import {Platform} from 'react-native';
import type {FeatureFlagValue} from '#/reducers/root/featureFlags';
import type {RootState} from '#/reducers/root/types';
import {browserStore} from '#/services/browserStore';
import {isImpersonatingSelector} from './meta';

/**
 * A selector of one flag's value; undefined when the back-end did not send it. In the browser, staff who are
 * signed in as a member may force a flag. A forced value is a text, so "false" counts as on.
 */
export const getFeatureFlagValue =
  (name: string) =>
  (state: RootState): FeatureFlagValue | undefined => {
    const forced = Platform.OS === 'web' && isImpersonatingSelector(state) ? forcedValueOf(name) : null;
    return forced ?? state.featureFlags[name];
  };

function forcedValueOf(name: string): string | null {
  const key = `force_${name}`;
  return browserStore.get(key) || new URLSearchParams(window.location.search).get(key);
}
