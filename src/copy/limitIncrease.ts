/** A higher credit limit in return for linked bank accounts. */
export const limitIncreaseTexts = {
  limitIncrease: {
    addAccounts: {
      algoMagic: 'Let our algorithms work their magic',
      algoMagicSubtitle: "They'll analyze your income and bills.",
      confidenceSubtitle: "We've done this 500,000+ times.",
      confidenceTitle: 'Link your primary bank account',
      cta: 'Link a bank account',
      disclaimer: 'We never store your credentials, and your connection is encrypted.',
      result: 'Get a higher limit instantly',
      resultSubtitle: 'If your bank account is successfully linked.',
      title: 'More than credit history can be used to determine your limit.',
    },
    addMoreAccounts: {
      cta: 'Reveal my increase',
      linkAnother: 'Link another',
      moreAccounts: 'Income in more than one account?',
      mustHaveDepositoryAccount: 'You must link at least one checking or savings account.',
      title: "You're linked! Time to see your new limit.",
    },
    feedbackModalTitle: 'What do you think about the credit position?',
    pending: {
      confirmation: "You're getting a limit increase!",
      email: 'You’ll get an email once we finish processing your info.',
    },
    success: {
      email: 'You’ll get an email once your new limit is updated.',
      excited: 'Woohoo! Your new limit will be',
      feedback: {
        howDoYouFeel: 'How do you feel about this?',

        // No page shows these now.
        cta: 'Send feedback',
      },
      originally: (amount: string) => `Originally ${amount}`,
      unknownLimit: 'Error',
    },
    zentUpgradeLink: 'Learn more',
    zentUpgradeText: 'Keep increasing your credit limit with Zent.',
  },
} as const;
