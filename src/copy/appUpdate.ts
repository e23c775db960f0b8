export const appUpdateTexts = {
  forcedUpdate: {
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
  },
} as const;
