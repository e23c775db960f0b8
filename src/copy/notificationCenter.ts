import {NotificationGroup} from '#/constants/notifications';

export const notificationCenterTexts = {
  notificationCenter: {
    [NotificationGroup.autopayPaymentScheduled]: {
      title: 'AutoPay scheduled alert',
      body: 'Get notified when your AutoPay is scheduled.',
    },
    [NotificationGroup.cashbackEarned]: {
      title: 'Cash back earned',
      body: 'Get notified when you’ve earned cash back.',
    },
    [NotificationGroup.postedPayment]: {
      title: 'Payment posted',
      body: 'Send me an alert when my scheduled payment posts.',
    },
    [NotificationGroup.purchases]: {
      title: 'Purchases',
      body: 'Send me a notification when I buy something with my Tovra card.',
    },
    [NotificationGroup.upcomingPayments]: {
      title: 'Upcoming payments',
      body: 'Send me reminders about upcoming payments and due dates.',
    },
    [NotificationGroup.promotions]: {
      title: 'Promotions and feature releases',
      body: 'Send me updates on the latest Tovra has to offer.',
    },

    cantToggleEmailNotification: 'Email notifications for this feature can’t be disabled',
    emailAlwaysOff: 'Email Always Off',
    emailAlwaysOn: 'Email Always On',
    notificationFailed: "Your preferences couldn't be saved. Please try again later.",
    pushAlwaysOff: 'Push Always Off',
    pushAlwaysOn: 'Push Always On',
    promotionalNotificationHelpModal: {
      body: 'To stop getting these emails, click “unsubscribe” at the bottom of the email in your inbox.',
      buttonLabel: 'Got it',
      header: 'Unsubscribe',
    },
    /** What a switch is called, such as "Push: Payment posted". */
    selectorLabel: (medium: string, group: string) => `${medium}: ${group}`,
    toast: (medium: string, group: string, isOn: boolean) =>
      `${medium} notifications for ${group} have been turned ${isOn ? 'on' : 'off'}`,
  },
} as const;
