import {Platform} from 'react-native';

/** The development answers that take some work. As of the fixtures, a production web build has no trace of them. */
export const loadDevelopmentAnswers = () =>
  Platform.OS === 'web' && process.env.EXPO_PUBLIC_APP_ENV === 'production'
    ? Promise.reject(new Error('A production web build has no development answers.'))
    : import('./developmentAnswers');
