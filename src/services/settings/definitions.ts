/**
 * Every setting of a build, with the value it has when nothing is set. This module is read by the build
 * itself (`app.config.ts`), so it imports nothing.
 */
const address = (defaultValue: string, about: string) => ({kind: 'address', defaultValue, about}) as const;
const text = (defaultValue: string, about: string) => ({kind: 'text', defaultValue, about}) as const;
const toggle = (defaultValue: boolean, about: string) => ({kind: 'toggle', defaultValue, about}) as const;
const choice = <Choice extends string>(choices: readonly Choice[], defaultValue: Choice, about: string) =>
  ({kind: 'choice', choices, defaultValue, about}) as const;

export const settingDefinitions = {
  APP_ENV: choice(['development', 'staging', 'production'], 'production', 'what the build is for'),
  COMPONENT_CATALOGUE: toggle(false, 'shows the component catalogue instead of the application'),
  BRANCH: text('', 'branch of a staging build that is served below a folder of that name'),
  DEVTOOLS_TRACES: toggle(false, 'store inspector of a development build: shows where each action came from'),
  EAS_PROJECT_ID: text('', 'project under which the phones ask for their push token'),

  PERSONA_EMAIL_DOMAIN: text(
    'personas.example',
    'domain of the sample members’ e-mail addresses, which test builds fill in',
  ),
  PERSONA_PASSWORD: text('', 'the sample members’ password, which test builds fill in'),

  TOVRA_API_PROD: address('https://api.tovra.example/', 'back-end of production'),
  TOVRA_API_STAGING: address('https://api.staging.tovra.example/', 'back-end of staging'),
  TOVRA_API_DEV: address('http://localhost:5000/', 'back-end on the developer’s machine'),

  PROD_BASE_PATH: address(
    'https://app.tovra.example',
    'web application of production, also the host of links',
  ),
  STAGING_BASE_PATH: address('https://app.staging.tovra.example', 'web application of staging'),
  WEB_APP_LINK: address('https://app.tovra.example', 'page offered to members who prefer the browser'),
  LOCALHOST_BASE_PATH: address('http://localhost:8000', 'web application on the developer’s machine'),
  WEBSITE_URL: address('https://www.tovra.example', 'public pages: terms, privacy, registration'),
  HELP_CENTER_URL: address('https://help.tovra.example', 'help articles'),
  SUPPORT_EMAIL: text('support@tovra.example', 'shown to members and written to from the application'),
  SUPPORT_PHONE_NUMBER: text('8005550199', 'ten digits; shown to members and called from the application'),
  STAFF_EMAIL_DOMAIN: text(
    'tovra.example',
    'domain of the staff’s own e-mail addresses; their settings show the version',
  ),
  SETTLEMENT_OFFER_EMAIL: text(
    'settlements@tovra.example',
    'the service that settles accounts far behind with payments; shown to their members and written to',
  ),
  SETTLEMENT_OFFER_PHONE_NUMBER: text('8005550142', 'ten digits; the same service, to call'),
  ADD_TO_WALLET_URL_ANDROID: text('https://wallet.google.com', 'opens the wallet application of Android'),
  ADD_TO_WALLET_URL_IOS: text('shoebox://', 'opens the wallet application of iOS'),
  ZODIZ_URL: address('https://www.zodiz.example', 'partner that compares insurances'),
  DOSH_PARTNER_URL: address(
    'https://partners.dosh.example',
    'partner of merchant offers: its pages of brands',
  ),
  CREDIT_REPORT_URL: address(
    'https://www.annualcreditreport.com',
    'public site where members ask for a copy of their credit report',
  ),
  VANTAGE_SCORE_URL: address('https://www.vantagescore.com', 'public site about the credit score'),
  REASON_CODE_URL: address(
    'https://www.reasoncode.org',
    'public site that explains the codes of credit reports',
  ),
  PERSONA_BLUEPRINT_ID: text(
    'blu_000000000000000000000000',
    'template of the identity verification; kept for the record, no page reads it',
  ),
  SENTRY_PUBLIC_DSN_NATIVE_PROD: text(
    '',
    'address for error reports of the phones; without one, none are sent',
  ),
  SENTRY_PUBLIC_DSN_WEB_PROD: text('', 'the same for the browser'),
  REVISION: text('', 'revision of the source that the build was made from; error reports name it'),
  SEGMENT_IOS_PROD: text('', 'write key for analytics of iOS; without one, none are sent'),
  SEGMENT_IOS_STAGING: text('', 'the same for test builds'),
  SEGMENT_ANDROID_PROD: text('', 'write key for analytics of Android'),
  SEGMENT_ANDROID_STAGING: text('', 'the same for test builds'),
  SEGMENT_WEB_PROD: text('', 'write key for analytics of the browser'),
  SEGMENT_WEB_STAGING: text('', 'the same for test builds'),
  ENABLE_SEGMENT_TRACKING_EVENT_LOGS: toggle(false, 'has the phones’ analytics client log what it does'),
  ATTRIBUTION_KEY: text('', 'key of the service for attribution links; without one, links are not asked for'),
  GOOGLE_SERVICES_FILE: text(
    '',
    'file that the push service of Android is set up with; without one, Android gets no notices',
  ),
  UPDATES_URL: text('', 'address of the phones’ updates over the air; without one, there are none'),
  UPDATES_CERTIFICATE: text('', 'file of the certificate that every such update must be signed with'),
  UPDATES_CHANNEL: text(
    'eas-production',
    'channel of these updates; phones that have one count as live only on eas-production and eas-staging',
  ),
  APP_STORE_URL_IOS: address('https://apps.apple.com/app/tovra', 'store page of the application for iOS'),
  APP_STORE_URL_ANDROID: address(
    'https://play.google.com/store/apps/details?id=com.tovra.members',
    'store page of the application for Android',
  ),
  PLAID_LINK_SCRIPT: address(
    'https://cdn.plaid.com/link/v2/stable/link-initialize.js',
    'script of the bank-linking window in the browser',
  ),
  PLAID_API: address('https://production.plaid.com', 'host that this script talks to'),
  DOCUMENT_UPLOAD_HOST: address(
    'https://uploads.tovra.example',
    'host that bank documents are uploaded to; the browser sends them to no other',
  ),
  PAGE_RECORDING_HOSTS: text(
    '',
    'hosts of the page recording that analytics may load, parted by spaces; without them the browser refuses it',
  ),
  APPLE_TEAM_ID: text('', 'team that signs the application for iOS; without it, links open in the browser'),
  ANDROID_CERTIFICATES: text(
    '',
    'SHA-256 fingerprints of what signs the application for Android, parted by spaces; the same holds',
  ),
  IMAGE_BASE_URL: address(
    '/images/',
    'host of the pictures, ending in a slash; a path stays on the host of the web application',
  ),
} as const;
