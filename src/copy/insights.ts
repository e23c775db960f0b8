import type {ReactNode} from 'react';
import {richText} from './richText';

/** Spending insights, the spending planner and the credit score. */
export const insightsTexts = {
  creditScore: {
    calculatedUsingVantage: 'Calculated by Experian using',
    /** What the arrow beside the points says to screen readers. */
    changes: {down: 'Down', up: 'Up'},
    experian: 'Experian',
    /** What the signs beside a factor say to screen readers. */
    factorTypes: {negative: 'Hurts your score:', positive: 'Helps your score:'},
    howToRequestCopy: (creditReportLink: ReactNode, vantageScoreLink: ReactNode) =>
      richText(
        'To request a copy of your Experian Credit Report, please visit: ',
        creditReportLink,
        '. For more information on VantageScore, please visit: ',
        vantageScoreLink,
        '.',
      ),
    keyFactorsTitle: 'Key factors this month',
    ofTotal: 'of 850',
    tappabilityHint: 'Tap to see your score factors',
    title: 'Credit score',
    unavailable: (helpLink: ReactNode) =>
      richText('Looks like your credit score is unavailable right now. ', helpLink),
    undefinedCode: (reasonCode: string, helpLink: ReactNode) =>
      richText('Reason code ', reasonCode, '. Find out more at ', helpLink),
    vantage: 'VantageScore 3.0',
    vantageScoreExplanation:
      'A credit scoring model is a formula that turns the information in your credit report into a score. There are many different models, such as FICO and VantageScore. Each one weighs that information in its own way, so your scores may differ. All of them use your credit report.',
    vantageScoreLearnMore: 'Learn more about credit scores.',
  },
  insights: {
    compareRates: 'COMPARE RATES',
    feedback: 'What do you think of the Insights page?',
    feedbackModalTitle: 'What do you think about the Insights page?',
    moveSubscriptionsToTovra1:
      'Keep track of your monthly subscriptions by moving them over to your Tovra card.',
    moveSubscriptionsToTovra2: (cashbackRate: string) =>
      `Purchases made with Tovra earn you ${cashbackRate} cash back. What's stopping you from moving your subscriptions over?`,
    /** What a bar of the chart says to screen readers. */
    monthlySpend: (month: string, amount: string) => `${month}: ${amount}`,
    nextMonth: 'Next month',
    noPurchases: 'No purchases this month',
    noSpend: 'No purchases on your card yet. Start using it to see a breakdown of your spend.',
    previousMonth: 'Previous month',
    spendByCategory: 'Spend by Category',
    spendByMerchant: 'Spend by Merchant',
    spendByMonth: 'Spend by month',
    spentOnTovra: 'Spent on Tovra',
    subscriptions: 'Subscriptions',

    // No page shows these now.
    average: (amount: number | string) => `Avg $${amount}`,
  },
  insightsDetails: {
    categoryModalTitle: (category: string) => `Spent in ${category}`,
    merchantModalTitle: (merchantName: string) => `Spent at ${merchantName}`,
    totalSpent: 'Total spent',
  },
  spendingPlanner: {
    edit: {
      off: 'Plan is OFF',
      on: 'Plan is ON',
      subtitle: 'Set the marker to indicate the maximum amount you’d like to put on your card each month.',
    },
    introModal: {
      body: 'Enter the maximum amount you’d like to put on your card this month. Then, keep an eye on your dashboard to see how your spending aligns with your plan.',
      cancel: "I'll do it later",
      header: 'Using the spending planner can help you keep tabs on your monthly goals',
      submit: 'Set it up now',
    },
    notifications: {
      off: 'Your spending plan has been turned off.',
      updated: 'Your spending plan has been updated.',
    },
    settings: {subtitle: 'Use the planner to track your monthly spending.'},
    title: 'Spending planner',
  },
} as const;
