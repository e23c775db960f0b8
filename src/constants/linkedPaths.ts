/**
 * Links to the web site open the installed application when their path begins like this; all others stay in the
 * browser. The build reads it too, so this module imports nothing.
 */
export const linkedPaths: readonly string[] = [
  '/app',
  '/confirm',
  '/internal/impersonate',
  '/login',
  '/member-repricing',
  '/onboarding',
  '/recover-account',
  '/set-password',
  '/settlement-offers',
  '/setup',
];
