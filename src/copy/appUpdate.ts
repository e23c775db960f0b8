export const appUpdateTexts = {
  forcedUpdate: {
    failed: {
      body: "Please try using Tovra's website.",
      confirm: 'Yes',
      header: 'Something went wrong updating',
    },
    noThanks: 'No thanks, I’ll just ',
    noThanksLink: 'use Tovra’s website.',
    update: 'Update',
    updateToLatestVersion: 'Update app to latest version',
    updateYourApp: 'Update the app to keep using Tovra on-the-go.',
    updating: 'Updating...',
    yourAppIsOutdated: 'Your mobile app is a bit outdated....',
  },
  forceUpdateAppCard: {
    cta: 'Press OK to force update the app',
    newVersionAvailable: 'New version available, press OK to reload the app.',
    noNewVersionAvailable: 'No new version available!',
    title: 'Force update',
  },
} as const;
