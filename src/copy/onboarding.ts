import type {AUTO_PAY_RECOMMENDATION_AB_TEST_VARIATIONS} from '#/constants/featureFlags';
import {formatDollarsDisplay} from '#/services/format';

const autopayRecommendations: Readonly<Partial<Record<AUTO_PAY_RECOMMENDATION_AB_TEST_VARIATIONS, string>>> =
  {
    SEGMENT_1: 'Members who turn on AutoPay are two times more likely to never miss a payment.',
    SEGMENT_2: 'Members who turn on AutoPay are two times more likely to pay on time.',
  };

export const onboardingTexts = {
  onboarding: {
    accountSetup: 'Account Setup',
    landingGreeting: (firstName: string) => `Hey ${firstName}, you‘re in!`,
    skip: 'Skip',

    activateCard: {
      activateInstruction: 'Enter the last 4 digits of your card number',
      activateInstructionExpiryDate: 'Enter the expiration date',
      activateInstructionLastFour: 'Enter the last four digits',
      body: "Let's activate your card",
      contactSupport: 'Contact support',
      cta: "I don't have my card yet",
      digit: (instruction: string, number: number, total: number) => `${instruction}, ${number} of ${total}`,
      errorTextZwot: 'Invalid digits or expiration date. Please try again.',
      loadingZwot: 'Activating...',
      lockedHelpText: "You've made too many incorrect attempts. Please contact our support team for help.",
      sixtyDaysError: "Card can't be activated after 60 days",
      submitCta: 'Continue',
      submitZwot: 'Activate your card',
      title: 'Activate your card',
      titleZwot: 'Got your new card?',
    },
    activateVmqCard: {
      goBack: 'Go Back',
      receivedCard: "I've received my card",
      subtitle: 'You will need the information on the back of your new card to activate.',
      title: 'Got your new card?',
    },
    autopay: {
      body: 'Now, turn on AutoPay to make recurring payments',
      cta: 'Turn AutoPay on',
      recommendation: {
        disclaimer:
          '1. Based on an analysis conducted by Tovra of approximately 14,000 Members enrolled in AutoPay vs. Members not enrolled in AutoPay between July 2019 and September 2020.',
        text: autopayRecommendations,
      },

      // No page shows these now.
      payOnTime: 'Pay on time, every time',
      subtitle: 'You can change the amount or the date at any time.',
    },
    creditDetails: {
      body: 'Your card is ready to use!',
      cta: 'Continue',
    },
    creditLineUpgrade: {
      bodyLanding: "First, let's increase your limit by linking a bank.",
      bodyLoading: "You're linked! Let's reveal your new limit.",
      ctaLanding: 'Increase my limit',
      ctaLinked: 'Show my new limit',
      ctaReveal: 'Continue',
      teaser: {
        basedOnWhatWeKnow: 'Based on what we know so far',
        currentLimit: 'Your current credit position',
        increasedLimit: 'Increased credit position',
        increasedLimitCondition: 'After you link a bank account',
        range: (lowestLimit: number, highestLimit: number) =>
          `${formatDollarsDisplay(lowestLimit)} to ${formatDollarsDisplay(highestLimit)}`,
      },
    },
    linkAccounts: {
      body: 'Add a bank account now to make your first payment on time.',
      cta: 'Add a bank account',
      disclaimer: 'It may take us a few days to validate your bank account.',
      dueDate: 'Your due date will be on the 26th of every month.',
    },
    mobileWallet: {
      body: 'Add Tovra to your mobile wallet',
      bodySubtitle: 'Make contactless payments with your phone, like magic.',
      cta: 'Start using Tovra',
    },
    pushAlerts: {
      body: 'Notifications help you keep tabs on your account activity',
      cashbackEarned: 'Cash back earned',
      cta: 'Turn them on',
      fraudAlerts: 'Fraud alerts',
      purchaseNotifications: 'Purchase alerts',
      upcomingDueDates: 'Upcoming due dates',
    },
    welcome: {
      body: 'Welcome to Tovra.',
      cta: 'Set up my account',
    },

    // No page shows these now.
    landingLetsGo: "Let's go",
    landingStepCTA: 'Get started',
    paymentSourceHeader: 'Add a payment account',
  },
} as const;
