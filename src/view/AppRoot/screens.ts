import type {ComponentType} from 'react';
import type {MatchingRoute} from '#/constants/findMatchingRoute';
import {onDemand} from '#/view/components/onDemand';

const Authed = onDemand(async () => (await import('#/view/Authed')).Authed);

/** The screen of each route, loaded when it first shows. A route without one leads nowhere. */
export const screens: Partial<Record<MatchingRoute, ComponentType>> = {
  forcedUpdate: onDemand(
    async () => (await import('#/view/featureAreas/appUpdate/ForcedUpdateScreen')).ForcedUpdateScreen,
  ),
  overview: Authed,
  scheduledPayments: Authed,
  zent: Authed,
};
