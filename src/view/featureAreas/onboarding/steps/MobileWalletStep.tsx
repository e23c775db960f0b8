import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {userFullNameSelector} from '#/selectors/user';
import {CreditCard} from '#/view/components/pictures/CreditCard';
import {Text} from '#/view/components/text/Text';
import {AddToWalletWidget} from '#/view/components/widgets/AddToWalletWidget';
import {useAppSelector} from '#/view/hooks/store';
import breakpoints from '#/view/styles/breakpoints';
import {OnboardingStepWrapper, StepTitle} from './layout';

const texts = copy.onboarding.mobileWallet;

export function MobileWalletStep() {
  const fullName = useAppSelector(userFullNameSelector) ?? '';
  return (
    <OnboardingStepWrapper testID="onboarding-mobile-wallet">
      <View style={[styles.texts, breakpoints.min('tablet') && styles.centered]}>
        <StepTitle align="left">{texts.body}</StepTitle>
        <Text color="gray">{texts.bodySubtitle}</Text>
      </View>
      <View style={styles.card}>
        <CreditCard.Front fullName={fullName} variant="fullSize" />
      </View>
      <AddToWalletWidget />
    </OnboardingStepWrapper>
  );
}

const styles = StyleSheet.create({
  card: {alignItems: 'center'},
  centered: {alignSelf: 'center'},
  texts: {gap: 16},
});
