import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {shouldShowZwotActivationSelector} from '#/selectors/memberRepricingDecision';
import {ActivationInput} from '#/view/components/modals/ActivateCard/ActivationInput';
import {ActivationInputZwot} from '#/view/components/modals/ActivateCard/ActivationInputZwot';
import {Card} from '#/view/components/rows/Card';
import {useAppSelector} from '#/view/hooks/store';
import {StepTitle} from './layout';

export function ActivateCardStep() {
  const Input = useAppSelector(shouldShowZwotActivationSelector) ? ActivationInputZwot : ActivationInput;
  return (
    <View style={styles.step} testID="onboarding-activate-card">
      <StepTitle>{copy.onboarding.activateCard.body}</StepTitle>
      <Card>
        <View style={styles.input}>
          <Input />
        </View>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  input: {paddingHorizontal: 16, paddingVertical: 24},
  step: {gap: 16, paddingTop: 24},
});
