import {StyleSheet, View} from 'react-native';
import {activateModal} from '#/actions/creators';
import {createProductInteraction} from '#/actions/requests';
import type {SheetProps} from '#/actions/sheets';
import {ModalName} from '#/constants/modalNames';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {copy} from '#/copy/copy';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalBody, ModalButtonSection, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {useAppDispatch} from '#/view/hooks/store';
import {AutopayPicture} from './AutopayPicture';

const texts = copy.autopay.intro;

/** Tells members what AutoPay does for them before they set it up for the first time. */
export function AutopayIntro({cancelAction, entryPoint = null}: SheetProps<'autopayIntro'>) {
  const dispatch = useAppDispatch();
  const setUp = () => {
    dispatch(
      createProductInteraction({
        lastInteractionType: productInteractionTypes.COMPLETED,
        name: productInteractionNames.AUTOPAY_INTRO,
      }),
    );
    dispatch(activateModal({data: {entryPoint}, isDismissible: true, modalName: ModalName.autopayEdit}));
    cancelAction();
  };
  const tracking = {entryPoint, location: TEST_ID};
  return (
    <ModalSheet>
      <ModalBody testID={TEST_ID}>
        <AutopayPicture />
        <View style={styles.words}>
          <Headline>{texts.title}</Headline>
          <ModalBodyText>{texts.subtitle}</ModalBodyText>
        </View>
      </ModalBody>
      <ModalButtonSection
        cancelProps={{
          label: texts.cancel,
          onPress: cancelAction,
          testID: 'autopay-intro-cancel-button',
          tracking: {...tracking, trigger: 'close'},
        }}
        submitProps={{
          label: texts.submit,
          onPress: setUp,
          sends: false,
          testID: 'autopay-intro-submit-button',
          tracking: {...tracking, trigger: 'submit'},
        }}
      />
    </ModalSheet>
  );
}

const TEST_ID = 'autopay-intro-modal';

const styles = StyleSheet.create({words: {gap: 8, paddingHorizontal: 8, paddingVertical: 16}});
