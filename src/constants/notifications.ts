import {namesAsValues, type ValueOf} from './namesAsValues';

export const NotificationGroup = {
  autopayPaymentScheduled: 'autopay_payment_scheduled',
  cashbackEarned: 'cashback_earned',
  postedPayment: 'posted_payment',
  promotions: 'promotions',
  purchases: 'purchases',
  upcomingPayments: 'upcoming_payments',
} as const;
export type NotificationGroup = ValueOf<typeof NotificationGroup>;

/** Groups that the notification centre leaves out unless it is asked to show all. */
export const BLACKLISTED_NOTIFICATION_GROUPS: readonly NotificationGroup[] = [NotificationGroup.purchases];

export const NotificationMedia = namesAsValues('email', 'push');
export type NotificationMedia = ValueOf<typeof NotificationMedia>;

/** Styles of a notice or toast. */
export const NotificationTypes = {
  FAILURE: 'failure',
  GRAY: 'gray',
  SUCCESS: 'success',
  UPDATE: 'update',
} as const;
export type NotificationTypes = ValueOf<typeof NotificationTypes>;

/** How far the member got with the prompt for push notices; kept on the device. */
export const PUSH_PERMISSIONS_MODAL_STATE = namesAsValues('OPTED_IN', 'OPTED_OUT', 'VIEWED');
export type PUSH_PERMISSIONS_MODAL_STATE = ValueOf<typeof PUSH_PERMISSIONS_MODAL_STATE>;

/** The status by which iOS says that it granted a permission. */
export const IOS_PERMISSIONS_GRANTED_OS_LEVEL = 'granted';
