import {actionTypes} from '#/actions/actionTypes';
import type {ReducerAction} from '#/actions/types';
import {routerPaths} from '#/constants/routerPaths';

/** What travels with a route without being part of its path. */
export interface LocationModifierData {
  /** A deep link opened the route. */
  isFromDeeplink?: boolean;
  /** The start of the application chose the route by itself. */
  isFromInitialization?: boolean;
  /** The transaction that the notification or link was about. */
  transactionId?: string;
  /** Where a notice leads when the member leaves it. */
  exitTo?: string;
  /** A sign-in waits for the member's answer here, and leads on by itself. */
  isPartOfSignIn?: boolean;
}

export interface RouterState {
  /** The path of the route shown; it may carry a query. */
  location: string;
  locationModifierData: LocationModifierData | null;
  /** The path that was asked for while there was no session; the sign-in leads there. */
  referrerLocation: string | null;
  /** The query that the application was opened with. */
  searchParams: Record<string, string> | null;
}

export const routerInitialState: RouterState = {
  location: routerPaths.overview,
  locationModifierData: null,
  referrerLocation: null,
  searchParams: null,
};

export function routerReducer(
  state: RouterState = routerInitialState,
  {type, payload}: ReducerAction,
): RouterState {
  switch (type) {
    case actionTypes.INITIALIZE:
      return {
        ...state,
        referrerLocation: payload?.pathname ?? state.referrerLocation,
        searchParams: payload?.searchParams ?? null,
      };
    case actionTypes.SET_ROUTE:
      return withRoute(state, payload.location, payload.locationModifierData ?? null);
    case actionTypes.SET_REFERRER_LOCATION:
      return {...state, referrerLocation: payload};
    default:
      return state;
  }
}

/** A deep link that has already opened a route wins over the route that the start would choose. */
function withRoute(
  state: RouterState,
  location: string,
  locationModifierData: LocationModifierData | null,
): RouterState {
  const isDeepLinkOpen = state.locationModifierData?.isFromDeeplink === true;
  if (isDeepLinkOpen && locationModifierData?.isFromInitialization) return state;
  return {...state, location, locationModifierData};
}

/** The modifiers for a route that the query of a link asks for. */
export function getLocationModifierFromSearchParams(
  searchParams: Record<string, unknown> | null | undefined,
): LocationModifierData | null {
  const transactionId = searchParams?.transactionId;
  return transactionId ? {transactionId: String(transactionId)} : null;
}
