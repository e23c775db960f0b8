import type {ReactNode} from 'react';
import type {BiometricsType, LOGIN_CODES} from '#/constants/signIn';
import {SUPPORT_EMAIL} from '#/services/externalLinks';
import {GENERIC_ERROR_MESSAGE} from './messages';
import {richText} from './richText';

const loginCodeToErrorMessage: Readonly<Partial<Record<LOGIN_CODES, string>>> = {
  ERROR_INCORRECT_PASSWORD: 'Incorrect email or password',
  ERROR_MUST_RESET_PASSWORD: 'Please reset password.',
  ERROR_PROBLEM_PROCESSING: 'There was a problem logging in. Please check your connection.',
  ERROR_UNKNOWN: GENERIC_ERROR_MESSAGE,
  ERROR_USER_ON_BLOCKLIST: `Digital access has been restricted. Please contact ${SUPPORT_EMAIL} for assistance.`,
};

/** Signing in, proving who one is, and the contact details one signs in with. */
export const signInTexts = {
  addressUpdatedNotification: 'Your address has been updated!',
  confirmVerificationSentHeader:
    'We sent you an email with instructions on how to move forward (if there is an account associated with the provided email address).',
  confirmingAccount: 'Confirming your account...',
  emailConfirmation: 'Confirm email',
  enterEmail: 'Enter your email',
  loginApplyCTALink: 'Apply for Tovra',
  loginApplyCTAQuestion: "Don't have an account?",
  loggingIn: 'Logging in...',
  loginButtonLabel: 'Log in',
  loginSetupHeader: 'Logging in for the first time?',
  loginSetupLink: 'Create a password',
  logOut: 'Log out',
  logout: 'Logout',
  newPasswordHeader: "Let's create a new password.",
  passwordUpdated: 'Your password has been updated!',
  phoneNumberUpdatedNotification: 'Your phone number has been updated!',
  updateEmail: 'Update email',
  updateEmailLogoutSessionDisclaimer:
    'You will be logged out of all active sessions and will need to re-login after updating your email.',
  updateYourEmailAddress: 'Update your email',

  login: {
    emailInput: 'Email text input',
    forgotPassword: 'Forgot password',
    hide: 'hide',
    loginCodeToErrorMessage,
    pageName: 'Log in to Tovra',
    password: 'Password',
    passwordExpired: (resetLink: ReactNode) => richText('Password expired. Please reset ', resetLink, '.'),
    passwordExpiredLink: 'here',
    passwordInput: 'Password text input',
    rememberMe: 'Remember me',
    restricted: (emailLink: ReactNode) =>
      richText('Digital access has been restricted. Please \ncontact ', emailLink, ' for assistance.'),
    securityUpdate:
      'We occasionally perform routine security updates that require members to reset their password',
    show: 'show',
    showOrHidePassword: (showOrHide: string) => `${showOrHide} password`,
    toggleBiometrics: (type: BiometricsType | null) => `Toggle ${type} id`,

    // No page shows these now.
    biometricAuthErrorMessage: 'Please use your password to log in',
  },
  loginScreenMessages: {
    fromEmailUpdate: 'Email updated successfully',
    fromExpiration: 'Please log in to continue',
    fromInactive: "You've been logged out due to inactivity",
    success: "You've successfully logged out",
    tooManyAttempts: "You've entered the wrong info too many times. Reset your password to log in.",
  },
  password: {
    confirmationInput: 'Confirm password input',
    confirmNew: 'Confirm new password',
    input: 'Password input',
    create: 'Create a new password',
    new: 'New password',
    submit: 'Submit',
    checks: {
      length: '8 characters minimum',
      regex: '1 letter and 1 number or symbol',
    },
  },
  pushNotifications: {
    optinModal: {
      accept: 'Turn them on',
      body: 'We’ll send you reminders when your payments are due, when new features become available, and more.',
      decline: 'Not right now',
      header: 'Enable notifications',
    },
  },
  setupAccount: {
    failed: "Something's wrong. Please try again tomorrow.",
    emailHint: 'Enter your email here',
    instructions: "Let's get started.\nEnter the email address you used to sign up for Tovra.",
  },
  verifyContact: {
    calling: "We're calling you at ",
    checkInbox: 'Check your inbox',
    checkInboxInstructions:
      'We will send instructions to your email in order to change your mailing address.',
    disclosure: 'Message and data rates may apply.',
    errorMessage: "That didn't work. Please try again later.",
    expiredCode: 'Your code has expired.',
    incorrectCode: 'Incorrect code.',
    instructions: "We'll send you a code to verify your login. What's the best way to get in touch?",
    modalTitle: 'Enter 6-digit code',
    requestNewCode: (resendLink: ReactNode) => richText("Didn't receive it? ", resendLink, '.'),
    requestNewCodeCounter: (timeLeft: string) =>
      `You can request a new code if it doesn’t arrive in ${timeLeft}.`,
    sentSMS: 'We sent a text to ',
    tryAgain: 'Try again',
    verifyEmail: 'Verify via email',
    verifyIdentity: 'Verify Your Identity',
    verifySMS: 'Verify via text message',
    verifyVoice: 'Verify via voice call',
    verifyWithPhone: (fieldName: string, phoneNumber: string) =>
      `To update your ${fieldName}, you'll need to verify your identity using your phone number ${phoneNumber}.`,
  },

  // No page shows these now.
  newPasswordFooter: 'Password must be at least 8 characters and use at least one number.',
  updateYourPhoneNumber: 'Update your phone number',
} as const;
