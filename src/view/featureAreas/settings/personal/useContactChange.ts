import {useEffect, useEffectEvent, useState} from 'react';
import {activateModal} from '#/actions/creators';
import {sendNewUserAddressChangeInstructions} from '#/actions/requests';
import {ModalName} from '#/constants/modalNames';
import {MFAChannel} from '#/constants/signIn';
import {canChangeAddressSelector} from '#/selectors/user';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useShowMFA} from './useShowMFA';

/** What members change only after they have proved who they are. */
type ContactField = 'email' | 'mailingAddress';

/** One sheet has to be gone before the next one comes. */
const PAUSE_BETWEEN_SHEETS_MS = 100;

/**
 * The way to a new e-mail or postal address: how the code shall come, the code itself, then the change that was
 * asked for. Whoever has left the way meanwhile is not led on by a late answer.
 */
export function useContactChange() {
  const mustVerify = useShowMFA();
  const openChange = useOpenChange();
  const [step, setStep] = useState<'channel' | 'code' | 'accepted' | null>(null);
  const [field, setField] = useState<ContactField>('email');
  const [channel, setChannel] = useState<MFAChannel>(MFAChannel.SMS);

  const goOn = useEffectEvent(() => {
    setStep(null);
    openChange(field);
  });
  useEffect(() => {
    if (step !== 'accepted') return undefined;
    const timer = setTimeout(goOn, PAUSE_BETWEEN_SHEETS_MS);
    return () => clearTimeout(timer);
  }, [step]);

  return {
    channel,
    field,
    step,
    start(wanted: ContactField) {
      setField(wanted);
      if (mustVerify) setStep('channel');
      else openChange(wanted);
    },
    askForCode(chosen: MFAChannel) {
      setChannel(chosen);
      setStep('code');
    },
    accept: () => setStep(current => (current === 'code' ? 'accepted' : current)),
    cancel: () => setStep(null),
  };
}

export type ContactChange = ReturnType<typeof useContactChange>;

/** A member whose address the back-end holds fast gets an e-mail that tells how to change it. */
function useOpenChange() {
  const dispatch = useAppDispatch();
  const canChangeAddress = useAppSelector(canChangeAddressSelector);
  return (field: ContactField) => {
    if (field === 'email') {
      dispatch(activateModal({modalName: ModalName.editEmailAddress}));
    } else if (canChangeAddress) {
      dispatch(activateModal({modalName: ModalName.address}));
    } else {
      dispatch(sendNewUserAddressChangeInstructions());
      dispatch(activateModal({modalName: ModalName.checkInbox}));
    }
  };
}
