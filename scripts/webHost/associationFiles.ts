import type {ExpoConfig} from 'expo/config';
import {linkedPaths} from '../../src/constants/linkedPaths';
import type {Settings} from '../../src/services/settings/read';

/** Where banks send members back to. Android has another way for that. */
const BANK_RETURN = '/dashboard-oauth';

/**
 * The files by which phones see that the application may open the links of this host. Each needs to know who signs
 * the application.
 */
export function makeAssociationFiles(
  {android, ios}: ExpoConfig,
  settings: Settings,
): Record<string, unknown> {
  const {ANDROID_CERTIFICATES, APPLE_TEAM_ID} = settings;
  return {
    ...(APPLE_TEAM_ID && {
      'apple-app-site-association': {
        applinks: {
          details: [
            {
              appIDs: [`${APPLE_TEAM_ID}.${ios?.bundleIdentifier}`],
              components: [...linkedPaths, BANK_RETURN].map(path => ({'/': `${path}*`})),
            },
          ],
        },
      },
    }),
    ...(ANDROID_CERTIFICATES && {
      'assetlinks.json': [
        {
          relation: ['delegate_permission/common.handle_all_urls'],
          target: {
            namespace: 'android_app',
            package_name: android?.package,
            sha256_cert_fingerprints: ANDROID_CERTIFICATES.split(' ').filter(Boolean),
          },
        },
      ],
    }),
  };
}
