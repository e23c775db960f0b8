import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {shouldShowZwotActivationSelector} from '#/selectors/memberRepricingDecision';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {ModalBody, ModalRow, ModalTitle} from '#/view/components/sheetParts/ModalLayout';
import {useAppSelector} from '#/view/hooks/store';
import {ActivationInput} from './ActivationInput';
import {ActivationInputZwot} from './ActivationInputZwot';

const texts = copy.onboarding.activateCard;

export function ActivationModalContent({dismissModal}: {dismissModal: () => void}) {
  const isOfNewProgram = useAppSelector(shouldShowZwotActivationSelector);
  const Input = isOfNewProgram ? ActivationInputZwot : ActivationInput;
  return (
    <>
      <ModalBody>
        <ModalRow thin>
          <ModalTitle>{isOfNewProgram ? texts.titleZwot : texts.title}</ModalTitle>
          <PressableIcon color="gray" iconName="ic_x" onPress={dismissModal} />
        </ModalRow>
      </ModalBody>
      <View style={styles.input}>
        <Input onSuccess={dismissModal} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({input: {paddingHorizontal: 8, paddingVertical: 24}});
