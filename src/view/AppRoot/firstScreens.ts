import type {ComponentType} from 'react';
import type {MatchingRoute} from '#/constants/findMatchingRoute';
import {LoginScreen} from '#/view/featureAreas/auth/login/LoginScreen';

/** Screens that load together with the application, so that most visitors see theirs at once. Keep them few. */
export const firstScreens: Partial<Record<MatchingRoute, ComponentType>> = {
  empty: LoginScreen,
  internalImpersonate: LoginScreen,
  login: LoginScreen,
  root: LoginScreen,
};
