import type {ValueOf} from './namesAsValues';

/** Names under which the back-end remembers that a member met a one-time event of the interface. */
export const productInteractionNames = {
  APP_STORE_REVIEW_MODAL: 'app_store_review_modal',
  AUTOPAY_INTRO: 'autopay_intro',
  CASHBACK_CHALLENGE_AVAILABLE_DEC_2021: 'cashback_challenge_available_dec_2021',
  CASHBACK_CHALLENGE_AVAILABLE_NOV_2021: 'cashback_challenge_available_nov_2021',
  CASHBACK_CHALLENGE_AVAILABLE_SEP_2021: 'cashback_challenge_available_sep_2021',
  CASHBACK_EARNED: 'cashback_earned',
  CASHBACK_TIER_1_UNLOCKED: 'cashback_tier_1_unlocked',
  CASHBACK_TIER_2_UNLOCKED: 'cashback_tier_2_unlocked',
  CREDIT_SCORE_FACTORS_MODAL_HINT: 'credit_score_factors_modal_hint',
  DOSH_MERCHANT_OFFERS_IN_APP_MESSAGING_DISMISSED: 'dosh_merchant_offers_in_app_messaging_dismissed',
  INCENTIVIZED_REFER_FRIEND_WIDGET_DISMISSED: 'incentivized_refer_friend_widget_dismissed',
  INCOME_VERIFICATION_SEND_SAFELY: 'income_verification_send_safely',
  INCOME_UPDATE_MODAL_DISMISSED: 'income_update_modal_dismissed',
  ZENT_AUTO_ACCEPT_LIMIT_INCREASE_NOTIFICATION_DISMISSED:
    'zent_auto_accept_limit_increase_notification_dismissed',
  ZENT_INCREASE_CONFETTI_ANIMATION_TRIGGERED: 'zent_increase_confetti_animation_triggered',
  ZENT_FEATURE_ONBOARDING_COMPLETED: 'zent_feature_onboarding_completed',
  ZENT_LINE_INCREASE_OFFER_DISMISSED: 'zent_line_increase_offer_dismissed',
  PERKS_MONTHLY_EARNED_STATUS: 'perks_monthly_earned_status',
  PERKS_WELCOME: 'perks_welcome',
  SPENDING_PLANNER_WELCOME: 'spending_planner_welcome',
  USER_ONBOARDING: 'user_onboarding',
  VMQ_IS_IN_MEMBER_REPRICING: 'vmq_is_in_member_repricing',
  VMM_MEMBER_LOGGED_IN: 'vmq_has_logged_in',
  VMM_MEMBER_HAS_VIEW_PDF: 'vmq_has_viewed_pdf',
  VMQ_MEMBER_PENDING: 'vmq_member_pending',
  VMQ_MEMBER_CLOSE_ACCOUNT_INTRO: 'vmq_member_close_account_intro',
  VMQ_MEMBER_DISMISSED_CIT: 'vmq_member_dismissed_cit',
  VMQ_MEMBER_VIEWED_TOAST: 'vmq_member_viewed_toast',
  VMQ_MEMBER_VIEWED_ACTIVATION: 'vmq_member_viewed_activation',
  VMQ_MEMBER_VIEWED_ANIMATION_MODAL: 'vmq_member_viewed_animation_modal',
  ZENT_AUTOPAY_CHALLENGE_MODAL_DISMISSED: 'zent_autopay_challenge_modal_dismissed',
  ZENT_BANK_LINKING_CHALLENGE_MODAL_DISMISSED: 'zent_bank_linking_challenge_modal_dismissed',
  ZENT_CREDIT_LIMIT_INCREASE_CONGRATULATORY_MODAL_DISMISSED:
    'zent_credit_limit_increase_congratulatory_modal_dismissed',
  ZENT_AUTOPAY_ENABLED: 'zent_autopay_enabled',
  ZENT_BANK_LINKING_ENABLED: 'zent_bank_linking_enabled',
  VMQ_MEMBER_DISMISSED_CLT_INFO_MODAL: 'vmq_member_dismissed_clt_info_modal',
  BANK_RELINKING_MODAL_DISMISSED: 'bank_relinking_modal_dismissed',
  ZODIZ_HOME_PAGE_CARD_LOGO_DISMISSED: 'zodiz_home_page_card_logo_dismissed',
} as const;
export type ProductInteractionKey = keyof typeof productInteractionNames;
export type ProductInteractionName = ValueOf<typeof productInteractionNames>;

/** Whether a text is the key of an interaction. Asked before a key put together from a number is looked up. */
export const isProductInteractionName = (value: unknown): value is ProductInteractionKey =>
  typeof value === 'string' && Object.hasOwn(productInteractionNames, value);

export const productInteractionTypes = {
  COMPLETED: 'completed',
  DISMISSED: 'dismissed',
  HAS_NOT_SEEN: 'has_not_seen',
  SHOW_AGAIN_LATER: 'show_again_later',
  TEST_CELL_1: 'test_cell_1',
  TEST_CELL_2: 'test_cell_2',
  TEST_CELL_3: 'test_cell_3',
  TEST_CELL_4: 'test_cell_4',
  TEST_CELL_5: 'test_cell_5',
  TEST_CELL_6: 'test_cell_6',
  TEST_CELL_7: 'test_cell_7',
} as const;
export type ProductInteractionType = ValueOf<typeof productInteractionTypes>;
