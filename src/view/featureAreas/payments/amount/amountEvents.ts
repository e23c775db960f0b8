import {debounce} from 'es-toolkit/function';
import {useState} from 'react';
import {analyticsEvents, TrackingLocation} from '#/constants/analyticsEvents';

const location = TrackingLocation.PAYMENTS_PPR;

const trackAmountInputChange = (value: string) =>
  analyticsEvents.ON_CHANGE.record({location, trigger: 'amount-input', value});

/** Typing makes one event each time that it pauses. */
export const useTrackAmountInputChange = () => useState(() => debounce(trackAmountInputChange, 1000))[0];

export const trackAmountSubmit = () =>
  analyticsEvents.ON_PRESS.record({location, trigger: 'amount-input-keyboard-done'});

export const trackClearAmountButtonPress = () =>
  analyticsEvents.ON_PRESS.record({location, trigger: 'clear-amount-button'});

export const trackFinishedEditing = (amount: string) =>
  analyticsEvents.ON_BLUR.record({amount, location, trigger: 'finished-editing-custom-amount'});
