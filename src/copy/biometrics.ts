import type {BiometricsType} from '#/constants/signIn';

type BiometricsTexts = {
  disable: string;
  enable: {body: string; header: string};
  loginText: {buttonLabel: string; header: string; label: string};
};

export const biometricsTexts = {
  biometrics: {
    noThanks: 'No thanks',
    ok: 'Ok',
    prompt: 'Use biometrics to log in',
    face: {
      disable: 'Face ID is on',
      enable: {
        body: 'Login with your account credentials to turn on Face ID.',
        header: 'Face ID is off',
      },
      loginText: {
        buttonLabel: 'Use Face ID',
        header: 'Log in with Face ID',
        label: 'Use Face ID for fast and \n easy access to your account',
      },
    },
    fingerprint: {
      disable: 'Fingerprint login is on',
      enable: {
        body: 'Login with your account credentials to turn on fingerprint login.',
        header: 'Fingerprint login is off',
      },
      loginText: {
        buttonLabel: 'Use fingerprint login',
        header: 'Log in with fingerprint',
        label: 'Use fingerprint login for fast and easy access to your account',
      },
    },
    touch: {
      disable: 'Touch ID is on',
      enable: {
        body: 'Login with your account credentials to turn on Touch ID.',
        header: 'Touch ID is off',
      },
      loginText: {
        buttonLabel: 'Use Touch ID',
        header: 'Log in with Touch ID',
        label: 'Use Touch ID for fast and \n easy access to your account',
      },
    },
  },
} as const satisfies {
  biometrics: Record<BiometricsType, BiometricsTexts> & {noThanks: string; ok: string; prompt: string};
};
