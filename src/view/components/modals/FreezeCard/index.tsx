import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {updateCardStatus} from '#/actions/requests';
import {CardStatusCode} from '#/constants/card';
import {copy} from '#/copy/copy';
import {cardStatusSelector} from '#/selectors/card';
import {isOperationInFlightSelector, operationErrorSelector} from '#/selectors/operations';
import {EXTERNAL_LINKS, SUPPORT_PHONE_NUMBER_STRING} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {ModalErrorLine} from '#/view/components/fields/ModalErrorLine';
import {ModalBody, ModalButtonSection, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {TextWithAttrs} from '#/view/components/text/TextWithAttrs';
import {useAppSelector} from '#/view/hooks/store';
import {useRequest} from '#/view/hooks/useRequest';
import theme from '#/view/styles/theme';

const {LOST_CARD, OPEN} = CardStatusCode;

/** Asks before the card is frozen, or used again, and stays until the back-end has answered. */
export function FreezeCardModal({cancelAction}: {cancelAction: () => void}) {
  const status = useAppSelector(cardStatusSelector);
  const isInFlight = useAppSelector(state => isOperationInFlightSelector(state, 'updateCardStatus'));
  const error = useAppSelector(operationErrorSelector('updateCardStatus'));
  const {hasFailed, send} = useRequest();
  // The sheet may have been closed and opened again meanwhile. A failure before that is no news.
  const [isAnswerDue] = useState(isInFlight);
  // The question stays the same until it has been answered, whatever becomes of the card meanwhile.
  const [isFrozen] = useState(status === LOST_CARD);
  const [before, after] = isFrozen ? [LOST_CARD, OPEN] : [OPEN, LOST_CARD];

  // The card may have changed although the answer got lost, or in another tab.
  const isDone = status === after;
  useEffect(() => {
    if (isDone) cancelAction();
  }, [cancelAction, isDone]);

  const texts = textsOf(isFrozen);
  return (
    <ModalSheet>
      <ModalBody>
        <FreezeCardHeader isFrozen={isFrozen} />
        <FreezeCardContent isFrozen={isFrozen} />
        <ModalErrorLine errorToShow={error} showError={error !== null && (hasFailed || isAnswerDue)} />
      </ModalBody>
      <ModalButtonSection
        cancelProps={{
          label: texts.cancelButtonLabel,
          onPress: cancelAction,
          tracking: {location: TRACKING_LOCATION, trigger: 'cancel'},
        }}
        submitProps={{
          disabled: status !== before,
          label: texts.confirmButtonLabel,
          onPress: () => send(updateCardStatus({cardStatus: after})),
          sends: true,
          submitting: isInFlight,
          tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
        }}
      />
    </ModalSheet>
  );
}

const TRACKING_LOCATION = 'freeze_card';

const textsOf = (isFrozen: boolean) => (isFrozen ? copy.unfreezeCardModalCopy : copy.freezeCardModalCopy);

interface FormProps {
  /** The card is frozen, so the question is whether to unfreeze it. */
  isFrozen: boolean;
}

const FreezeCardHeader = ({isFrozen}: FormProps) => (
  <View style={styles.header}>
    {isFrozen ? (
      <PressableIcon color="blue" iconName="ic_freeze_on" />
    ) : (
      <PressableIcon color="firePink" iconName="ic_freeze_off" />
    )}
    <HeaderText accessibilityRole="header">{textsOf(isFrozen).header}</HeaderText>
  </View>
);

const FreezeCardContent = ({isFrozen}: FormProps) => (
  <BodyText style={styles.body}>
    {textsOf(isFrozen).body}
    {copy.freezeCardModalHelp.phone(
      <Link isExternal isText openInExternalApp to={EXTERNAL_LINKS.dynamic.phoneSupport}>
        <PhoneText>{SUPPORT_PHONE_NUMBER_STRING}</PhoneText>
      </Link>,
    )}
    {copy.freezeCardModalHelp.FAQs(
      <Link isExternal isText openInExternalApp to={EXTERNAL_LINKS.freezeCard}>
        <LinkText>{copy.freezeCardModalHelp.linkText}</LinkText>
      </Link>,
    )}
  </BodyText>
);

const BodyText = TextWithAttrs({color: 'gray'});
const PhoneText = TextWithAttrs({weight: 'thick'});
const HeaderText = TextWithAttrs({color: 'black', size: 'large', weight: 'thick'});
const LinkText = TextWithAttrs({color: 'gray', underline: true});

const styles = StyleSheet.create({
  body: {paddingHorizontal: 8, paddingVertical: 16},
  header: {
    alignItems: 'center',
    borderBottomColor: theme.colors.lightestGray,
    borderBottomWidth: 2,
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 8,
    paddingVertical: 16,
  },
});
