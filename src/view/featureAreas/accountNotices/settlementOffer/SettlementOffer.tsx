import {useEffect, useEffectEvent} from 'react';
import {View} from 'react-native';
import {setRoute} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import type {SettlementOffersState} from '#/reducers/root/settlementOffers';
import {locationModifierDataSelector} from '#/selectors/router';
import {settlementOffersSelector} from '#/selectors/settlementOffers';
import {EXTERNAL_LINKS, SETTLEMENT_OFFER_EMAIL, settlementOfferPhoneNumber} from '#/services/externalLinks';
import {openBySystem} from '#/services/openBySystem';
import {Link} from '#/view/components/buttons/Link';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {AccountNoticeLayout} from '../AccountNoticeLayout';
import {OfferDetailsCard} from './OfferDetailsCard';

const {dynamic} = EXTERNAL_LINKS;
const texts = copy.accountNotice.settlementOffer;
const TRACKING_LOCATION = 'ACCOUNT_NOTICE';

/**
 * Offers a member far behind with payments to settle the account for less. Only a call accepts the offer, so the
 * notice comes with every sign-in for as long as the back-end keeps it.
 */
export function SettlementOffer() {
  const dispatch = useAppDispatch();
  const settlementOffer = useAppSelector(settlementOffersSelector);
  const exitTo = useAppSelector(locationModifierDataSelector)?.exitTo ?? routerPaths.overview;
  const trackingOf = (trigger: string) => ({location: TRACKING_LOCATION, settlementOffer, trigger});
  const hasOffer = settlementOffer.shouldShowSettlementOffers;
  const open = useEffectEvent(() => {
    if (hasOffer) {
      analyticsEvents.WIDGET_VIEWED.record(trackingOf('settlement-offer-account-notice-screen'));
    } else {
      // A link may lead anybody here.
      dispatch(setRoute(exitTo));
    }
  });
  useEffect(() => open(), [hasOffer]);
  if (!hasOffer) return null;

  return (
    <AccountNoticeLayout
      buttons={[
        {
          color: 'black',
          href: dynamic.phoneSettlementService,
          onPress: () => openBySystem(dynamic.phoneSettlementService),
          text: texts.buttons.contact,
          tracking: trackingOf('settlement-offer-contact-button'),
        },
        {
          color: 'lighterGrayEEE',
          onPress: () => dispatch(setRoute(exitTo)),
          text: texts.buttons.dismiss,
          tracking: trackingOf('settlement-offer-dismiss-button'),
        },
      ]}
      header={copy.accountNotice.title}
      title={texts.title}
    >
      <SettlementOffer.Content settlementOffer={settlementOffer} />
    </AccountNoticeLayout>
  );
}

SettlementOffer.Content = ({settlementOffer}: {settlementOffer: SettlementOffersState}) => {
  const trackingOf = (trigger: string) => ({location: TRACKING_LOCATION, settlementOffer, trigger});
  const phoneLink = (
    <Link
      isExternal
      isText
      openInExternalApp
      to={dynamic.phoneSettlementService}
      tracking={trackingOf('settlement-offer-phone-link')}
    >
      <Text color="royalBlue" underline>
        {settlementOfferPhoneNumber}
      </Text>
    </Link>
  );
  const emailLink = (
    <Text>
      <Link
        isExternal
        isText
        openInExternalApp
        to={dynamic.mailToSettlementService}
        tracking={trackingOf('settlement-offer-email-link')}
      >
        <Text color="royalBlue" underline>
          {SETTLEMENT_OFFER_EMAIL}
        </Text>
      </Link>
      .
    </Text>
  );
  return (
    <>
      <Text>{texts.p1}</Text>
      <OfferDetailsCard settlementOffer={settlementOffer} />
      <View style={{gap: 8}}>
        <Text>{texts.p2(settlementOffer.offerEndDate)}</Text>
        <Text>{texts.p3(phoneLink, emailLink)}</Text>
      </View>
    </>
  );
};
