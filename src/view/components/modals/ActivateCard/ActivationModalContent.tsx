import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {shouldShowZwotActivationSelector} from '#/selectors/memberRepricingDecision';
import {ModalBody, ModalRow, ModalTitle} from '#/view/components/atoms/ModalLayout';
import {PressableIcon} from '#/view/components/atoms/PressableIcon';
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
