import {StyleSheet, View} from 'react-native';
import {createProductInteraction} from '#/actions/requests';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {copy} from '#/copy/copy';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {ModalBody, ModalButtonSection, ModalHeaderWithClose} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch} from '#/view/hooks/store';
import IMAGE_SOURCES from '#/view/styles/imageSources';

const texts = copy.onboarding.activateVmqCard;

/** Asks whether the card of the new programme has come; the digits are on it. */
export function ActivationVmqModalContent({dismissModal}: {dismissModal: () => void}) {
  const dispatch = useAppDispatch();
  // The sheet goes on to the digits by itself once this is known.
  const confirmReceipt = () =>
    dispatch(
      createProductInteraction({
        lastInteractionType: productInteractionTypes.COMPLETED,
        name: productInteractionNames.VMQ_MEMBER_VIEWED_ANIMATION_MODAL,
      }),
    );
  return (
    <>
      <ModalHeaderWithClose
        cancelAction={dismissModal}
        dontShowBorder
        leftAlign
        title={texts.title}
        trackingLocation="vmq-activation-animation-modal"
      />
      <ModalBody>
        <View style={styles.content}>
          <Text align="center">{texts.subtitle}</Text>
          <CustomImage alt="" height={293} source={IMAGE_SOURCES.t1aTransition2} width={185} />
        </View>
      </ModalBody>
      <ModalButtonSection
        cancelProps={{label: texts.goBack, onPress: dismissModal, tracking}}
        submitProps={{label: texts.receivedCard, onPress: confirmReceipt, sends: false, tracking}}
      />
    </>
  );
}

const tracking = {location: 'zwot-activation-modal', trigger: 'close'};

const styles = StyleSheet.create({content: {alignItems: 'center', gap: 16, paddingVertical: 16}});
