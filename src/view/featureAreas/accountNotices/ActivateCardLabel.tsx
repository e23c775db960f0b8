import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {cardReissuedDueToExpirationSelector, cardReissuedToNewCardProgram} from '#/selectors/card';
import {userFullNameSelector} from '#/selectors/user';
import {CreditCard} from '#/view/components/pictures/CreditCard';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useWordWidth} from '#/view/hooks/useWordWidth';

/** Asks whether the card has arrived. */
export function ActivateCardLabel() {
  const isOfNewProgram = useAppSelector(cardReissuedToNewCardProgram);
  const isRenewed = useAppSelector(cardReissuedDueToExpirationSelector);
  return (
    <ActivateCardLabel.Presentation
      fullName={useAppSelector(userFullNameSelector) ?? ''}
      isReissued={isOfNewProgram || isRenewed}
    />
  );
}

ActivateCardLabel.Presentation = ({fullName, isReissued}: {fullName: string; isReissued: boolean}) => (
  <View style={[styles.label, useWordWidth(90)]}>
    <CreditCard.Front fullName={fullName} variant="mini" />
    <Text style={styles.text} weight="thick">
      {copy.headerNotification.gotYourCard(isReissued)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  label: {alignItems: 'center', flex: 1, flexDirection: 'row'},
  text: {flexShrink: 1, marginLeft: 12},
});
