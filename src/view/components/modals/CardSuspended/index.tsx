import {StyleSheet} from 'react-native';
import {setRoute} from '#/actions/creators';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {CustomImage} from '#/view/components/atoms/CustomImage';
import {ModalBodyText} from '#/view/components/atoms/ModalBodyText';
import {ModalHeadline} from '#/view/components/atoms/ModalHeadline';
import {ModalImageWrapper} from '#/view/components/atoms/ModalImageWrapper';
import {ModalBody, ModalButtonSection, ModalRow, ModalSheet} from '#/view/components/atoms/ModalLayout';
import {canOpen} from '#/view/components/canOpen';
import {useAppDispatch} from '#/view/hooks/store';
import IMAGE_SOURCES from '#/view/styles/imageSources';

/** Tells what the suspension of the card means, and how to end it. */
export function CardSuspendedModalContent({cancelAction}: {cancelAction: () => void}) {
  const dispatch = useAppDispatch();
  const texts = copy.cardSuspendedNotification;
  const canPay = canOpen(routerPaths.payments);
  const makeAPayment = () => {
    dispatch(setRoute(routerPaths.payments));
    cancelAction();
  };
  return (
    <ModalSheet>
      <ModalBody testID={TEST_ID}>
        <ModalImageWrapper>
          <CustomImage alt="" height={200} source={IMAGE_SOURCES.cardBlocked} width={200} />
        </ModalImageWrapper>
        <ModalRow borderBottomWidth="0px" style={styles.headline} thin>
          <ModalHeadline>{texts.header}</ModalHeadline>
        </ModalRow>
        <ModalRow borderBottomWidth="0px" thin>
          <ModalBodyText>{texts.body}</ModalBodyText>
        </ModalRow>
      </ModalBody>
      <ModalButtonSection
        cancelProps={{
          // Beside no other choice it would read as one.
          label: canPay ? texts.keepSuspended : copy.cta.close,
          onPress: cancelAction,
          testID: `${TEST_ID}-keep-suspended-button`,
          tracking: {location: TEST_ID, trigger: 'keep-card-suspended'},
        }}
        submitProps={
          canPay
            ? {
                label: texts.makeAPayment,
                onPress: makeAPayment,
                testID: `${TEST_ID}-make-a-payment-button`,
                tracking: {location: TEST_ID, trigger: 'make-a-payment'},
              }
            : undefined
        }
      />
    </ModalSheet>
  );
}

const styles = StyleSheet.create({headline: {paddingBottom: 0}});

const TEST_ID = 'card-suspended-notification-modal';
