import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import type {EventLogger} from '#/services/telemetry';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Touchable} from '#/view/components/buttons/Touchable';
import {InsuranceShieldIcon} from '#/view/components/icons/InsuranceShieldIcon';
import {Card} from '#/view/components/rows/Card';
import {innerFocusRing} from '#/view/components/rows/rowFeedback';
import {Text} from '#/view/components/text/Text';
import {useOpenUrl} from '#/view/hooks/useOpenUrl';
import theme from '#/view/styles/theme';

interface TovraPartnerTransactionBannerProps {
  /** The partner's page. */
  zodizLink: string;
  /** Recorded with its message when the member follows the banner. */
  trackingEvent: EventLogger;
  trackingEventMessage: Record<string, unknown>;
  /** Where the banner stands and what it is called, for the report that it was shown. */
  screen: string;
  promoType: string;
}

/** Tells members who pay for an insurance of the partner that compares them. */
export function TovraPartnerTransactionBanner({
  promoType,
  screen,
  trackingEvent,
  trackingEventMessage,
  zodizLink,
}: TovraPartnerTransactionBannerProps) {
  const partner = useOpenUrl(zodizLink, trackingEvent, trackingEventMessage);
  const recordAppearance = useEffectEvent(() =>
    analyticsEvents.ZODIZ.PROMO_RENDERED.record({screen, type: promoType}),
  );
  useEffect(() => recordAppearance(), []);

  return (
    <Card backgroundColor="lightYellow" style={styles.card}>
      <Touchable {...innerFocusRing} {...partner} accessibilityRole="link" style={styles.link}>
        <View style={styles.disc}>
          <InsuranceShieldIcon backgroundColor="lightestYellow" color="black" size={24} />
        </View>
        <Text lineHeight={16} size="small" style={styles.text} weight="thick">
          {copy.partners.insurance.body}{' '}
          <Text lineHeight={16} size="small" underline weight="thick">
            {copy.partners.insurance.link}
          </Text>
        </Text>
      </Touchable>
      <View style={styles.arrow}>
        <PressableIcon
          {...partner}
          accessibilityLabel={copy.partners.insurance.label}
          backgroundColor="richYellow"
          backgroundSize="xs"
          color="black"
          iconName="ic_arrow_right"
          size="xxs"
          tracking={{location: 'partners-card-tovra-perks-page', trigger: 'start-saving-with-zodiz'}}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  arrow: {justifyContent: 'center', paddingRight: 12},
  card: {flexDirection: 'row', marginBottom: 0, width: '100%'},
  disc: {
    alignItems: 'center',
    backgroundColor: theme.colors.richYellow,
    borderRadius: 16,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  link: {alignItems: 'center', flex: 1, flexDirection: 'row', padding: 12},
  text: {flex: 1, marginLeft: 12},
});
