import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {firstNameSelector, userFullNameSelector} from '#/selectors/user';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {CreditCard} from '#/view/components/pictures/CreditCard';
import {useAppSelector} from '#/view/hooks/store';
import {StepTitle} from './layout';

export function WelcomeStep() {
  const firstName = useAppSelector(firstNameSelector) ?? '';
  const fullName = useAppSelector(userFullNameSelector) ?? '';
  return (
    <View style={styles.step} testID="onboarding-welcome">
      <View style={styles.texts}>
        <PIIWrapper>
          <StepTitle>{copy.onboarding.landingGreeting(firstName)}</StepTitle>
        </PIIWrapper>
        <StepTitle>{copy.onboarding.welcome.body}</StepTitle>
      </View>
      <CreditCard.Front fullName={fullName} variant="fullSize" />
    </View>
  );
}

const styles = StyleSheet.create({step: {alignItems: 'center'}, texts: {paddingVertical: 24}});
