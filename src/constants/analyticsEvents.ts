import {makeEventLogger} from '#/services/telemetry';

/**
 * Every analytics event. The names are those of existing reports, so a key and its name may differ. An address
 * enters an event without its query (`withoutQuery`).
 */
export const analyticsEvents = {
  API_SUCCEEDED: makeEventLogger('api_succeeded'),
  APP_CONFIG: makeEventLogger('app_config'),
  APP_OPENED_BY_LINK: makeEventLogger('app_opened_by_link'),
  AUTH_FORBIDDEN_SENT_TO_MFA: makeEventLogger('AUTH_FORBIDDEN_SENT_TO_MFA'),
  AUTH_GENERATED_DEVICE_ID: makeEventLogger('auth_generated_device_id'),
  AUTOPAY_NOTIFICATION_VIEWED: makeEventLogger('autopay_notification_viewed'),
  BIOMETRICS_LOGIN: makeEventLogger('biometrics_login'),
  FEATURE_INTERACTION: makeEventLogger('feature_interaction'),
  LESS_THAN_MIN_PAYMENT_ATTEMPTED: makeEventLogger('less_than_min_payment_attempted'),
  LOGIN_ATTEMPTED: makeEventLogger('login_attempted'),
  LOGIN_FAILED: makeEventLogger('login_failed'),
  LOGIN_SUCCEEDED: makeEventLogger('login_succeeded'),
  LOGOUT: makeEventLogger('logout'),
  LOG_TIME_SPENT: makeEventLogger('log_time_spent'),
  MFA_LOGIN_SUCCESSFUL: makeEventLogger('mfa_login_successful'),
  MFA_LOGIN_UNSUCCESSFUL: makeEventLogger('mfa_login_unsuccessful'),
  MODAL_CLOSED: makeEventLogger('modal_closed'),
  MODAL_VIEWED: makeEventLogger('modal_viewed'),
  NOTIFICATION_CLOSED: makeEventLogger('notification_closed'),
  NOTIFICATION_VIEWED: makeEventLogger('notification_viewed'),
  ONBOARDING_STEP_VIEWED: makeEventLogger('onboarding_step_viewed'),
  ON_BLUR: makeEventLogger('on_blur'),
  ON_CHANGE: makeEventLogger('on_change'),
  ON_FOCUS: makeEventLogger('on_focus'),
  ON_PRESS: makeEventLogger('on_press'),
  ON_USER_ERROR: makeEventLogger('on_user_error'),
  PASSWORD_CREATED_FRONTEND: makeEventLogger('password_created_frontend'),
  PASSWORD_UPDATE_FAILURE: makeEventLogger('password_update_failure'),
  PASSWORD_UPDATE_SUCCESS: makeEventLogger('password_update_success'),
  PAYMENT_DATE_SELECTED: makeEventLogger('payment_date_selected'),
  PAYMENT_SLIDER_CHANGE_END: makeEventLogger('payment_slider_change_end'),
  PUSH_NOTIFICATION_CLICKED: makeEventLogger('push_notification_clicked'),
  REFERRAL_LINK_SHARED: makeEventLogger('referral_link_shared'),
  SCREEN_VIEWED: makeEventLogger('screen_viewed'),
  SWIPE_TO_CONFIRM: makeEventLogger('swipe_to_confirm'),
  TOAST_VIEWED: makeEventLogger('toast_viewed'),
  UI_LOADED: makeEventLogger('ui_loaded'),
  UI_PREFERENCE: makeEventLogger('ui_preference'),
  UNAUTHORIZED_LOGOUT: makeEventLogger('unauthorized_logout'),
  WIDGET_VIEWED: makeEventLogger('widget_viewed'),
  FORCED_UPDATE: {
    REDIRECTED_TO_WEBAPP_AFTER_FAILING_TO_UPDATE: makeEventLogger(
      'redirected_to_webapp_after_failing_to_update',
    ),
    ATTEMPTED_TO_FORCE_UPDATE_JS_LAYER: makeEventLogger('attempted_to_force_update_js_layer'),
    FAILED_TO_REDIRECT_TO_APP_STORES: makeEventLogger('failed_to_redirect_to_app_stores'),
    REDIRECT_TO_APP_STORES: makeEventLogger('forced_update_redirected_to_app_stores'),
    FAILED_TO_VERIFY_APP_VERSION: makeEventLogger('forced_update_failed_to_verify_app_version'),
  },
  ZODIZ: {
    HOME_MODAL_BANNER_CLICKED: makeEventLogger('zodiz_home_page_transaction_popup_modal_banner_clicked'),
    HOME_FEED_BANNER_CLICKED: makeEventLogger('zodiz_home_page_transaction_feed_banner_clicked'),
    HOME_CARD_CLICKED: makeEventLogger('zodiz_home_page_partners_card_clicked'),
    INSIGHTS_MODAL_BANNER_CLICKED: makeEventLogger('zodiz_insights_modal_banner_clicked'),
    PERKS_CARD_CLICKED: makeEventLogger('zodiz_perks_page_partners_card_clicked'),
    PROMO_RENDERED: makeEventLogger('zodiz_promo_rendered'),
    INSIGHTS_PILL_CLICKED: makeEventLogger('zodiz_insights_page_partners_pill_clicked'),
  },
  PLAID_NATIVE_SDK: {
    EVENT: makeEventLogger('plaid_native_sdk_event'),
    FETCHED_PLAID_AGGREGATOR: makeEventLogger('plaid_native_sdk_fetched_config'),
    FAILED_TO_FETCH_AGGREGATOR: makeEventLogger('plaid_native_sdk_failed_to_fetch_config'),
    LINK_MODAL_OPENED: makeEventLogger('plaid_native_sdk_link_modal_opened'),
    LINK_MODAL_DISMISSED: makeEventLogger('plaid_native_sdk_link_modal_dismissed'),
    LINK_MODAL_FAILED_TO_DISMISS: makeEventLogger('plaid_native_sdk_link_modal_failed_to_dismiss'),
    LINK_EXITED: makeEventLogger('plaid_native_sdk_link_exited'),
    PLAID_LINK_FAILED_TO_CONNECT_BANK_ACCOUNT: makeEventLogger(
      'plaid_native_sdk_link_failed_to_connect_bank_account',
    ),
    LINK_FAILED: makeEventLogger('plaid_native_sdk_link_failed'),
    LINK_FAILED_TO_EXIT: makeEventLogger('plaid_native_sdk_link_failed_to_exit'),
    LINK_SUCCEEDED: makeEventLogger('plaid_native_sdk_link_succeeded'),
    IS_SUPPORTED: makeEventLogger('plaid_native_sdk_is_supported'),
  },
};

/** Where events come from that several screens share. */
export const TrackingLocation = {PAYMENTS_PPR: 'payments-ppr'} as const;

/** A name in snake_case: `loginWithMfaForm` as "login_with_mfa_form". Digits are words of their own. */
export const formatEvent = (name: string): string =>
  (name.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? []).join('_').toLowerCase();
