import type {ComponentType} from 'react';
import type {MatchingRoute} from '#/constants/findMatchingRoute';
import {LoginScreen} from '#/view/featureAreas/auth/login/LoginScreen';

const screens = {
  empty: LoginScreen,
  internalImpersonate: LoginScreen,
  login: LoginScreen,
  root: LoginScreen,
} satisfies Partial<Record<MatchingRoute, ComponentType>>;

export type FirstRoute = keyof typeof screens;

/** Screens that load together with the application, so that most visitors see theirs at once. Keep them few. */
export const firstScreens: Partial<Record<MatchingRoute, ComponentType>> = screens;
