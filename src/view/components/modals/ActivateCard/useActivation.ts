import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {sendActivationCardRequestAction} from '#/actions/requests';
import type {ActivateCardAnswer} from '#/api/card';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {NotificationTypes} from '#/constants/notifications';
import {copy} from '#/copy/copy';
import {CHANGE_NOT_CONFIRMED} from '#/copy/messages';
import {
  activationErrorSelector,
  cardReissuedDueToExpirationSelector,
  isActivationLockedSelector,
} from '#/selectors/card';
import {isOperationInFlightSelector} from '#/selectors/operations';
import {useAppSelector} from '#/view/hooks/store';
import {announce} from '#/view/hooks/useAnnouncement';
import {useRequest} from '#/view/hooks/useRequest';

const LAST_FOUR_LENGTH = 4;

interface ActivationOptions {
  /** One for each digit: the last four of the card's number, then those of its expiration date if it is asked for. */
  boxCount: 4 | 8;
  /** Called once the card is active. */
  onSuccess?: () => void;
}

export type Activation = ReturnType<typeof useActivation>;

/** What a member types in to activate the card, and what became of it. The digits are sent by themselves once. */
export function useActivation({boxCount, onSuccess}: ActivationOptions) {
  const {send, tellIfLeft} = useRequest();
  const isInFlight = useAppSelector(state => isOperationInFlightSelector(state, 'activateCard'));
  const isReissuedCard = useAppSelector(cardReissuedDueToExpirationSelector);
  const lastError = useAppSelector(activationErrorSelector);
  const isLockedForGood = useAppSelector(isActivationLockedSelector);
  const [digits, setDigits] = useState<readonly string[]>(() => Array(boxCount).fill(''));
  /** An answer can refuse the card without being a failure. */
  const [refusal, setRefusal] = useState<Partial<ActivateCardAnswer> | null>(null);
  const hasAutoSubmitted = useRef(false);
  const inputs = useRef<(TextInput | null)[]>([]);

  const isLocked = isLockedForGood || refusal?.locked === true;
  const lastRefusal = refusal ? (refusal.error ?? '') : lastError;
  // Gone with the next attempt, or the same words would not be heard again.
  const error = isInFlight ? null : lastRefusal;

  const submit = (typed = digits) => {
    if (isInFlight || isLocked) return;
    const values = {
      cardLastFour: typed.slice(0, LAST_FOUR_LENGTH).join(''),
      isReissuedCard,
      ...(boxCount > LAST_FOUR_LENGTH && {expiryDate: typed.slice(LAST_FOUR_LENGTH).join('')}),
    };
    send(sendActivationCardRequestAction({values}), {
      onFailure: () => setRefusal(null),
      onSuccess: answer => {
        const {active, ...reason} = (answer ?? {}) as Partial<ActivateCardAnswer>;
        if (active) {
          announce(copy.unfrozenCardNotification);
          tellIfLeft(copy.unfrozenCardNotification, NotificationTypes.SUCCESS);
          onSuccess?.();
        } else {
          setRefusal(reason);
          tellIfLeft(CHANGE_NOT_CONFIRMED, NotificationTypes.FAILURE);
        }
      },
    });
  };

  /** A digit typed beside the old one replaces it. Pasted digits go on into the next boxes. */
  const takeText = (index: number, text: string) => {
    const isBesideOld = text.length === 2;
    const fresh = isBesideOld ? text.replace(digits[index] ?? '', '') : text.slice(index - boxCount);
    const typed = digits.map((known, at) => fresh[at - index] ?? (at === index ? '' : known));
    setDigits(typed);
    if (fresh) inputs.current[index + fresh.length]?.focus();
    if (hasAutoSubmitted.current || typed.includes('')) return;
    hasAutoSubmitted.current = true;
    analyticsEvents.ON_PRESS.record({...TRACKING, trigger: 'autosubmit_activate_with_card_last_four'});
    submit(typed);
  };

  return {
    digits,
    /** Null while nothing has gone wrong. */
    errorText: error === null ? null : error || copy.activation.errorMessage,
    isComplete: !digits.includes(''),
    isInFlight,
    isLocked,
    /** The back-end has looked at the digits, where other attempts never came that far. */
    isRefused: Boolean(refusal || error),
    /** The back-end says so in words only. */
    isTooLate: error?.includes('60 days') ?? false,
    setInput: (index: number, input: TextInput | null) => {
      inputs.current[index] = input;
    },
    submit: () => submit(),
    takeText,
  };
}

export const TRACKING = {location: 'onboarding'};
