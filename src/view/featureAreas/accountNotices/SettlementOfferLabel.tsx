import {StyleSheet} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {delinquentTotalDaysSelector} from '#/selectors/card';
import {isImpersonatingSelector} from '#/selectors/meta';
import {settlementOffersSelector} from '#/selectors/settlementOffers';
import {Touchable} from '#/view/components/buttons/Touchable';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useLinkTo} from '#/view/hooks/useLinkTo';

/** How far the member is behind, and the way to the offer that would settle the account. */
export function SettlementOfferLabel() {
  const linkTo = useLinkTo();
  const daysPastDue = useAppSelector(delinquentTotalDaysSelector);
  const settlementOffers = useAppSelector(settlementOffersSelector);
  const isImpersonating = useAppSelector(isImpersonatingSelector);
  if (daysPastDue === null) {
    return (
      <Text color="gray" weight="thick">
        {copy.genericError}
      </Text>
    );
  }

  const recordPress = () => {
    if (isImpersonating) return;
    analyticsEvents.ON_PRESS.record({
      location: 'dashboard',
      settlementOffers,
      trigger: 'settlement-offer-greeting-card',
    });
  };
  return (
    <Touchable
      {...linkTo(routerPaths.settlementOffers, recordPress)}
      accessibilityRole="link"
      style={styles.label}
    >
      <Text weight="thick">{copy.headerNotification.daysOverdue(daysPastDue)}</Text>
      <Text underline weight="thick">
        {copy.headerNotification.viewSettlementOffer}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  label: {columnGap: 6, flexDirection: 'row', flexWrap: 'wrap', width: '100%'},
});
