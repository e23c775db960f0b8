/** What the signed-in pages are called in their header and in the bars. */
export const pageTexts = {
  pages: {
    accounts: 'Accounts',
    insights: 'Insights',
    limitIncrease: 'Limit increase',
    needsAttention: (title: string) => `${title}, needs attention`,
    notFound: 'Not found',
    overview: 'Home',
    payments: 'Payments',
    perks: 'Perks',
    scheduledPayments: 'Scheduled payments',
    settings: 'Settings',
    verifyIdentity: 'Verification',
    zent: 'Zent',
  },
} as const;
