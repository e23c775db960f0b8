import {requestReview} from 'expo-store-review';
import {logError} from '../logger';
import type {AskForStoreReview} from './types';

export const askForStoreReview: AskForStoreReview = async () => {
  try {
    await requestReview();
  } catch (error) {
    logError(error);
  }
};
