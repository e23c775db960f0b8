import {sendMFACode} from '#/actions/requests';
import {MFAChannel} from '#/constants/signIn';
import {copy} from '#/copy/copy';
import {phoneSelector} from '#/selectors/user';
import {formatPhone} from '#/services/format';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {ModalImageWrapper} from '#/view/components/sheetParts/ModalImageWrapper';
import {ModalBody, ModalButtonSection, ModalRow, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {DeprecatedModalHeader} from '#/view/components/sheetParts/ModalLayout/ModalHeader';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import IMAGE_SOURCES from '#/view/styles/imageSources';

interface VerifyContactInfoProps {
  cancelAction: () => void;
  /** What the member wants to change, as it stands in a sentence. */
  fieldName: string;
  /** Called once the code was asked for; nobody waits until it is sent. */
  onSubmit: (channel: MFAChannel) => void;
}

/** Says that a code is needed, and asks which way it should come. */
export function VerifyContactInfo({cancelAction, fieldName, onSubmit}: VerifyContactInfoProps) {
  const dispatch = useAppDispatch();
  const phone = useAppSelector(phoneSelector) ?? '';
  const canCall = useFeatureFlag('SHOW_MFA_LOGIN');

  const optionOf = (channel: MFAChannel, label: string) => ({
    label,
    onPress() {
      dispatch(sendMFACode({channel, phone}));
      onSubmit(channel);
    },
    sends: true,
    tracking: {location: TRACKING_LOCATION, trigger: channel},
  });
  const texts = copy.verifyContact;
  return (
    <ModalSheet>
      <DeprecatedModalHeader
        backAction={cancelAction}
        title={texts.verifyIdentity}
        trackingLocation={TRACKING_LOCATION}
      />
      <ModalBody>
        <ModalImageWrapper>
          <CustomImage alt="" height={175} source={IMAGE_SOURCES.talkingPhone} width={175} />
        </ModalImageWrapper>
        <ModalRow borderBottomWidth="0px">
          <PIIWrapper>
            <Text align="center" width="100%">
              {texts.verifyWithPhone(fieldName, formatPhone(phone).replace(' ', NO_BREAK_SPACE))}
            </Text>
          </PIIWrapper>
        </ModalRow>
      </ModalBody>
      <ModalButtonSection
        cancelProps={canCall ? optionOf(MFAChannel.CALL, texts.verifyVoice) : undefined}
        submitProps={optionOf(MFAChannel.SMS, texts.verifySMS)}
      />
      <ModalRow borderBottomWidth="0px" style={{paddingTop: 0}} thin>
        <Text align="center" color="lightGray" size="small" width="100%">
          {texts.disclosure}
        </Text>
      </ModalRow>
    </ModalSheet>
  );
}

/** Keeps the number in one line. */
const NO_BREAK_SPACE = '\u00a0';

const TRACKING_LOCATION = 'verify-contact-info-modal';
