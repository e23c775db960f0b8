import type {ReactNode} from 'react';
import {ZENT_PAYDOWN_RATE} from '#/constants/zent';
import {getPaymentOffTrackText} from './getPaymentOffTrackText';
import {richText} from './richText';

export const zentTexts = {
  zent: {
    featureOnboardingSteps: {
      welcome: {
        description: 'Complete a few simple tasks to get a credit limit increase.',
        disclaimer: (leastIncrease: number) =>
          richText('Credit limit increases may be at least $', leastIncrease, '.'),
        title: 'Welcome to Zent',
      },
      step1: {
        description: (paydownRate: number) =>
          `For 6 months in a row, pay at least ${paydownRate}% of your monthly statement balance or your minimum, whichever is more.*`,
        disclaimer: richText('* Terms and conditions apply'),
        title: 'Step 1',
      },
      step2: {
        description: (scoreDropThreshold: number) =>
          `Next, make sure your initial Vantage score doesn't drop by ${scoreDropThreshold} points or more.`,
        disclaimer: richText(),
        title: 'Step 2',
      },
      step3: {
        description: 'Start your journey towards better credit now. ',
        disclaimer: (termsLink: ReactNode) =>
          richText('By clicking “Get started”, you agree to the ', termsLink, '.'),
        title: 'Step 3',
      },
      termsLink: 'Terms and Conditions',
    },
    feedback: {
      subtitle: 'What do you think of the Zent page?',
      title: 'Send us feedback',
    },
    lastUpdated: 'Last updated ',
    limitIncrease: {
      currentLimit: {text: (creditLimit: number) => `Current credit limit: $${creditLimit}`},
      increaseNotification: {
        arrived: 'Your Zent limit increase has arrived.',
        buttonText: 'Check it out!',
        zent: 'Zent',
      },
      offer: {
        acceptText: 'Increase my credit limit',
        declineText: 'Decline this offer',
        description: "You're eligible to redeem your limit increase",
        expiry: (daysLeft: number) => `Offer expires in ${daysLeft} day${daysLeft === 1 ? '' : 's'}`,
        loading: 'Sending...',
        newCreditLimit: 'New credit limit',
        oldCreditLimit: 'Old credit limit',
        title: 'Congrats!',
      },
      offerDeclinedModal: {
        declineOfferText: 'Decline offer',
        description:
          "You may have other opportunities to increase your limit if you don't want it right now.",
        nevermindButton: 'Nevermind',
        title: 'Decline your limit increase',
      },
      offerDismissed: {
        body: 'Your limit increase challenge is finished, but stay tuned for more opportunities to earn rewards for being financially responsible',
        body_B: 'No other challenges are available. We’ll let you know when there are more opportunities.',
        title: 'My challenges',
      },
      offerFailed: {
        declinedTitle: 'You declined your offer',
        description: 'You are no longer able to redeem this credit limit increase.',
        expiredTitle: 'Your offer expired',
      },
      offerRedeemed: {
        buttonText: 'Great!',
        dateOffered: (date: string) => `on ${date}.`,
        description: 'Your credit limit increased to',
        title: 'Challenge Completed!',

        // No page shows these now.
        originally: (amount: string) => `Originally ${amount}`,
      },
      onTrack: 'Stay on track to unlock your credit limit increase',
      success: {
        confirmationText: 'Home',
        description: "We'll let you know when you can redeem your limit increase.",
        title: 'Congrats!',
      },
      title: 'Get a limit increase',
    },
    /** Colour and icon beside it tell whether the score rose or fell. */
    monthlyCreditScoreUpdate: (scoreChange: number) => `${Math.abs(scoreChange)} this month`,
    notification: {
      awaitingStatement: 'Your Zent payments will start when you receive your first statement.',
      confirmingIncrease: "We're confirming your limit increase.",
      creditOffTrack: {
        link: 'Learn More',
        text: (helpLink: ReactNode, targetScore: number) =>
          richText(
            'Your credit score needs to be above ',
            targetScore,
            ' before you can claim your credit limit increase. ',
            helpLink,
            '.',
          ),
      },
      missedPayment:
        "You didn't meet the Zent payment requirement by the due date. Your streak will restart next month.",
      paymentOffTrack: {
        text: (...payment: Parameters<typeof getPaymentOffTrackText>) =>
          richText(getPaymentOffTrackText(...payment)),
      },
      paymentScheduled: 'Nice! Your payment is scheduled.',
      skippedMonth: "Months with no activity won't count toward your streak.",
    },
    paymentStreak: {
      header: 'Pay on time 6 months in a row',
      instructions: `Pay at least your minimum or ${ZENT_PAYDOWN_RATE}% of your monthly statement balance, whichever is more.`,
      /** What the icon of a month shows, for screen readers. */
      monthStates: {
        missed: 'missed',
        notEnough: 'not enough yet',
        paid: 'paid on time',
        pending: 'not decided yet',
        scheduled: 'payment scheduled',
        scheduledNotEnough: 'payment scheduled, not enough yet',
      },
      submitButtonText: {
        forCurrent: (amount: number) => `Pay $${amount}`,
        forRemaining: (amount: number) => `Pay remaining $${amount}`,
      },
    },
    paymentSummary: {
      monthlyPaydown: 'Monthly paydown rate',
      qualifiedPayments: 'Qualified payments',
      title: 'Zent payment streak',
    },
    upgradeToTwo: {
      description: 'Use your card responsibly to get an upgrade',
      title: 'Upgrade to Tovra 2',
    },
    vantageScore: {
      error: "We're having trouble getting your score",
      noScore: "Your credit score isn't available yet",
      title: (targetScore: number) => `Keep your credit score above ${targetScore}`,
      unavailable:
        'When it is available, you’ll see the minimum score you need to meet to claim your limit increase after hitting your payment streak. ',
      updatedOn: (date: string) => `Updated on ${date}`,
    },

    // No page shows these now.
    nextUpdate: 'Next update ',
  },
} as const;
