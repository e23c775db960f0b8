import {type ReactNode, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {zodizLink} from '#/services/partnerLinks';
import {Touchable} from '#/view/components/buttons/Touchable';
import {Tag} from '#/view/components/rows/Tag';
import {useOpenUrl} from '#/view/hooks/useOpenUrl';
import theme from '#/view/styles/theme';

interface PartnersPillProps {
  /** The row of an insurance. The link lies over it rather than in it, where screen readers would not find it. */
  children: ReactNode;
  inModal?: boolean;
  showBorder?: boolean;
}

/** Offers a comparison of rates under the name of an insurance. */
export function PartnersPill({children, inModal = false, showBorder = true}: PartnersPillProps) {
  const partner = useOpenUrl(partnerPage, analyticsEvents.ZODIZ.INSIGHTS_PILL_CLICKED, {
    location: 'insights-page-subscription-pill',
    trigger: 'zodiz-compare-rates',
  });
  useEffect(() => {
    analyticsEvents.ZODIZ.PROMO_RENDERED.record({screen: 'insights', type: 'itemPill'});
  }, []);
  return (
    <View style={showBorder && styles.border}>
      {children}
      <Touchable
        {...partner}
        accessibilityRole="link"
        hitSlop={10}
        style={[styles.pill, inModal && styles.inModal]}
      >
        <Tag color="yellow" text={copy.insights.compareRates} />
      </Touchable>
    </View>
  );
}

const partnerPage = zodizLink('insights_subscriptions_partner_pill', 'compare_rates');

const styles = StyleSheet.create({
  border: {borderBottomWidth: 2, borderColor: theme.colors.lightestGray},
  inModal: {marginLeft: 68},
  pill: {
    alignSelf: 'flex-start',
    borderRadius: 100,
    marginBottom: 12,
    // Under the name, beside the sign.
    marginLeft: 84,
    marginTop: -23,
  },
});
