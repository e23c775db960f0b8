import {Platform, StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import type {RootState} from '#/reducers/root/types';
import {cardSelector, validCardStatusSelector} from '#/selectors/card';
import {userFullNameSelector} from '#/selectors/user';
import {CreditCard} from '#/view/components/pictures/CreditCard';
import {Headline} from '#/view/components/text/Headline';
import {CardDetails} from '#/view/components/widgets/CardDetails';
import {useAppSelector} from '#/view/hooks/store';
import {useAnnouncement} from '#/view/hooks/useAnnouncement';

export function CreditDetailsStep() {
  // That the card is ready was heard as it was activated.
  useAnnouncement(copy.settingsSections.cardDetails.title, false);
  return (
    <CreditDetailsStep.Presentation
      isCardReady={useAppSelector(isCardReadySelector)}
      userFullName={useAppSelector(userFullNameSelector) ?? ''}
    />
  );
}

/** A card that is still in the post waits for its activation. */
const isCardReadySelector = (state: RootState) =>
  validCardStatusSelector(state) && cardSelector(state).canBeActivated !== true;

interface PresentationProps {
  isCardReady: boolean;
  userFullName: string;
}

CreditDetailsStep.Presentation = ({isCardReady, userFullName}: PresentationProps) => (
  <View style={styles.step} testID="onboarding-credit-details">
    {isCardReady && <Headline align="center">{copy.onboarding.creditDetails.body}</Headline>}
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
