import {Platform, StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import type {RootState} from '#/reducers/root/types';
import {cardSelector, validCardStatusSelector} from '#/selectors/card';
import {userFullNameSelector} from '#/selectors/user';
import {CreditCard} from '#/view/components/pictures/CreditCard';
import {CardDetails} from '#/view/components/widgets/CardDetails';
import {useAppSelector} from '#/view/hooks/store';
import {StepTitle} from './layout';

export const CreditDetailsStep = () => (
  <CreditDetailsStep.Presentation
    isCardReady={useAppSelector(isCardReadySelector)}
    userFullName={useAppSelector(userFullNameSelector) ?? ''}
  />
);

/** A card that is still in the post waits for its activation. */
const isCardReadySelector = (state: RootState) =>
  validCardStatusSelector(state) && cardSelector(state).canBeActivated !== true;

interface PresentationProps {
  isCardReady: boolean;
  userFullName: string;
}

CreditDetailsStep.Presentation = ({isCardReady, userFullName}: PresentationProps) => (
  <View style={styles.step} testID="onboarding-credit-details">
    {isCardReady && <StepTitle>{copy.onboarding.creditDetails.body}</StepTitle>}
    <CreditCard.Front fullName={userFullName} variant="fullSize" />
    <View style={styles.details}>
      <CardDetails size={Platform.OS === 'web' ? 'medium' : 'medSmall'} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  details: {paddingVertical: 24, width: '100%'},
  step: {alignItems: 'center', gap: 16, paddingTop: 24},
});
