import type {Settings} from '../../src/services/settings/read';

/** Headers by the addresses that they go with. */
type HeaderRules = Record<string, Record<string, string>>;

/**
 * What the host of the web site has to send. Hosts join the headers of all rules that an address fits, so no two
 * such rules name the same one. They also send them with a 404, which a browser would then keep for as long as the
 * file: only the names of files that there are stand here, those of `lastingFiles`.
 */
export function makeHeaderRules(settings: Settings, lastingFiles: readonly string[]): HeaderRules {
  const startPageCaching = {'Cache-Control': 'no-cache'};
  // The names of these files change with what is in them.
  const fileCaching = {'Cache-Control': 'public, max-age=31536000, immutable'};
  return {
    '/*': {
      'Content-Security-Policy': makePolicy(settings),
      // Addresses carry codes and tokens.
      'Referrer-Policy': 'strict-origin',
      'Strict-Transport-Security': 'max-age=31536000; includeSubDomains',
      'X-Content-Type-Options': 'nosniff',
    },
    '/': startPageCaching,
    '/:page': startPageCaching,
    '/app/*': startPageCaching,
    '/internal/*': startPageCaching,
    ...(settings.APPLE_TEAM_ID && {
      '/.well-known/apple-app-site-association': {'Content-Type': 'application/json'},
    }),
    ...Object.fromEntries(lastingFiles.map(path => [path, fileCaching])),
  };
}

/** What the pages may run, show and talk to: the session lies where any script on them could read it. */
function makePolicy(settings: Settings): string {
  const isProduction = settings.APP_ENV === 'production';
  const hasAnalytics = isProduction ? settings.SEGMENT_WEB_PROD : settings.SEGMENT_WEB_STAGING;
  const recorder = settings.PAGE_RECORDING_HOSTS.split(' ').filter(Boolean).map(originOf);
  const sources = {
    'default-src': ["'self'"],
    'base-uri': ["'none'"],
    'form-action': ["'self'"],
    'frame-ancestors': ["'none'"],
    'object-src': ["'none'"],
    'script-src': [
      "'self'",
      settings.PLAID_LINK_SCRIPT.replace(/[?#].*$/, ''),
      ...(hasAnalytics ? ['https://cdn.segment.com/next-integrations/'] : []),
      ...recorder,
    ],
    // The bank-linking script writes the styles of its window into the page. A hash beside this would switch it off.
    'style-src': ["'self'", "'unsafe-inline'"],
    // Logos of shops and offers come from whichever host the back-end names.
    'img-src': ["'self'", 'data:', 'blob:', 'https:', originOf(settings.IMAGE_BASE_URL)],
    'frame-src': [originOf(settings.PLAID_LINK_SCRIPT)],
    'connect-src': [
      "'self'",
      originOf(settings.TOVRA_API_PROD),
      // The developer menu of test builds offers these too.
      ...(isProduction ? [] : [settings.TOVRA_API_STAGING, settings.TOVRA_API_DEV].map(originOf)),
      originOf(settings.DOCUMENT_UPLOAD_HOST),
      originOf(settings.PLAID_API),
      ...(hasAnalytics ? ['https://cdn.segment.com', 'https://api.segment.io'] : []),
      ...(settings.SENTRY_PUBLIC_DSN_WEB_PROD ? [originOf(settings.SENTRY_PUBLIC_DSN_WEB_PROD)] : []),
      ...recorder,
    ],
  };
  return Object.entries(sources)
    .map(([directive, allowed]) => [directive, ...new Set(allowed)].join(' '))
    .join('; ');
}

const originOf = (address: string) => (address.startsWith('/') ? "'self'" : new URL(address).origin);

/** The form that static hosts read from a file named `_headers`. */
export const formatHeaderRules = (rules: HeaderRules): string =>
  Object.entries(rules)
    .map(([path, headers]) =>
      [path, ...Object.entries(headers).map(([name, value]) => `  ${name}: ${value}`), ''].join('\n'),
    )
    .join('\n');
