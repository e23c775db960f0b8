import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {openBySystem} from '#/services/openBySystem';
import {Pressable} from '#/view/components/buttons/Pressable';
import {type Activation, TRACKING} from './useActivation';

const texts = copy.onboarding.activateCard;

interface ActivationButtonProps {
  activation: Activation;
  label: string;
  loadingLabel: string;
}

/** Sends the digits. Where no further attempt can succeed, it leads to those who can help. */
export const ActivationButton = ({activation, label, loadingLabel}: ActivationButtonProps) =>
  activation.isLocked || activation.isTooLate ? (
    <Pressable
      color="black"
      fontSize="large"
      href={EXTERNAL_LINKS.dynamic.phoneSupport}
      onPress={() => openBySystem(EXTERNAL_LINKS.dynamic.phoneSupport)}
      text={texts.contactSupport}
      tracking={{...TRACKING, trigger: 'contact_support_for_activation'}}
    />
  ) : (
    <Pressable
      color="black"
      disabled={!activation.isComplete}
      fontSize="large"
      isBusy={activation.isInFlight}
      onPress={activation.submit}
      sends
      text={activation.isInFlight ? loadingLabel : label}
      tracking={{...TRACKING, trigger: 'activate_with_card_last_four'}}
    />
  );
