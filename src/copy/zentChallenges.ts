export const zentChallengeTexts = {
  zentv2: {
    autoPayChallengeModal: {
      completed: 'You’ve unlocked a badge.',
      description:
        'On-time payments are a big factor in boosting your credit score. Members who enable AutoPay are more likely to see their VantageScore increase.',
      title: 'Enable AutoPay',
    },
    bankLinkingChallengeModal: {
      button: 'Link account instantly',
      completed: 'You’ve unlocked a badge.',
      description:
        'Get considered for higher credit limit increases, make seamless payments, and see your balances from your Tovra dashboard.',
      disclaimer: 'Your data is never shared with third parties.',
      title: 'Link a bank account',
    },
    challengeCompleteModal: {
      title: 'Way to go!',
      zentPage: {
        buttonText: 'Awesome',
        description: 'You completed a Zent challenge and earned a new badge.',
      },

      // No page shows these now.
      dashboardPage: {
        buttonText: 'Go to Zent',
        description: 'You completed a Zent challenge. Check out your new badge on the Zent page.',
      },
    },
    challenges: {
      autopay: {
        successTitle: 'AutoPay Ace',
        title: 'Enable AutoPay',
      },
      bankLinking: {
        successTitle: 'Bank Linking Boss',
        title: 'Link a bank account',
      },
      earnACli: {
        successTitle: 'Credit Builder',
        title: 'Earn a credit limit increase',
      },
    },
    challengesCard: {title: 'Challenges'},
    creditLimitIncreaseChallengeModal: {
      completed: 'You’ve unlocked a credit limit increase.',
      description: 'Pay at least 15% of your monthly statement balance or your minimum, whichever is more.',
      subtitle: 'Make six on time payments in a row',
      title: 'Earn a credit limit increase',
    },
    optimizedBankLinkingModal: {
      accessHigherLimit: 'Access account benefits like higher credit limit increases',
      addManualLabel: 'Add account manually',
      linkButtonLabel: 'Link account instantly',
      mainDescription: 'Tovra makes linking your bank account quick and easy',
      noNeedManualEnterNumbers: 'No need to manually enter account and routing numbers for most banks',
      secureLogin: 'Securely log in to your primary bank account',
    },
    welcomeToZent: {
      description: 'Complete challenges to boost your credit and unlock account benefits',
      title: 'Welcome to Zent',
    },
  },
} as const;
