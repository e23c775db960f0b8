import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {sendMFACode} from '#/actions/requests';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {MFAChannel} from '#/constants/signIn';
import {copy} from '#/copy/copy';
import {logError} from '#/services/logger';
import {readMemberUuid} from '#/view/components/modals/EnterVerificationCode/memberUuid';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {trackedPress} from '#/view/components/press/trackedPress';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch} from '#/view/hooks/store';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {MFAOption} from './MFAOption';
import {TRACKING_LOCATION} from './track';

interface MfaInstructionsProps {
  /** Called once the code was asked for; nobody waits until it is sent. */
  onSubmit: (channel: MFAChannel) => void;
}

/** Asks which way the code should go. */
export function MfaInstructions({onSubmit}: MfaInstructionsProps) {
  const dispatch = useAppDispatch();

  const isSending = useFetchStatus('sendMFACode') === FETCH_STATUS.FETCHING;
  // The request starts a moment after the press.
  const isPressed = useRef(false);

  /** One at a time: a second code would make the first one worthless. */
  async function requestCode(channel: MFAChannel) {
    if (isSending || isPressed.current) return;
    isPressed.current = true;
    const uuid = await readMemberUuid();
    if (!uuid) logError('Attempted to send MFA code without a valid or existing member UUID');
    dispatch(sendMFACode({channel, uuid}));
    isPressed.current = false;
    onSubmit(channel);
  }
  const optionOf = (channel: MFAChannel) => ({
    onPress: trackedPress({location: TRACKING_LOCATION, trigger: channel}, () => requestCode(channel)),
  });

  return (
    <>
      <View style={styles.picture}>
        <CustomImage alt="" height={175} source={IMAGE_SOURCES.talkingPhone} width={175} />
      </View>
      <Text align="center">{copy.verifyContact.instructions}</Text>
      <View style={styles.options}>
        <MFAOption {...optionOf(MFAChannel.SMS)} iconName="ic_speech" text={copy.verifyContact.verifySMS} />
        <MFAOption
          {...optionOf(MFAChannel.CALL)}
          iconName="ic_telephone"
          text={copy.verifyContact.verifyVoice}
        />
        <MFAOption
          {...optionOf(MFAChannel.EMAIL)}
          iconName="ic_envelope"
          text={copy.verifyContact.verifyEmail}
          withBorder={false}
        />
      </View>
      <Text align="center" color="darkGray" size="small">
        {copy.verifyContact.disclosure}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  /** The texts of the rows stand where those of the page do. */
  options: {marginHorizontal: -12, marginVertical: 16},
  picture: {alignItems: 'center', marginBottom: 24},
});
