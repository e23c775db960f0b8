import {format} from 'date-fns/format';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {CreditLineUpgradeStatus} from '#/constants/card';
import {DATE_FORMAT_SHORT_EASY} from '#/constants/dateFormats';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import type {CreditLineUpgrade} from '#/reducers/root/user';
import {routerLocationSelector} from '#/selectors/router';
import {creditLineUpgradeSelector} from '#/selectors/user';
import {formatDollarsDisplay} from '#/services/format';
import {Pressable} from '#/view/components/buttons/Pressable';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useLinkTo} from '#/view/hooks/useLinkTo';

const texts = copy.accounts.creditLineUpgradeWidget;

/** Offers a higher credit limit, until the member has asked for it. */
export function CreditLineUpgradeWidget({trackingLocation}: {trackingLocation: string}) {
  const offer = useAppSelector(creditLineUpgradeSelector);
  const isOpen = offer?.status === CreditLineUpgradeStatus.NOT_STARTED;
  return isOpen ? <Offer offer={offer} trackingLocation={trackingLocation} /> : null;
}

function Offer({offer, trackingLocation}: {offer: CreditLineUpgrade; trackingLocation: string}) {
  const linkTo = useLinkTo();
  const pathname = useAppSelector(routerLocationSelector);
  const {expirationDate, offeredLimitMax, offeredLimitMin} = offer;
  useEffect(
    () => analyticsEvents.WIDGET_VIEWED.record(eventOf(offer, pathname, trackingLocation)),
    [offer, pathname, trackingLocation],
  );

  const recordPress = () => analyticsEvents.ON_PRESS.record(eventOf(offer, pathname, trackingLocation));
  return (
    <Card>
      <CardRow
        label={
          <View style={styles.texts}>
            <Headline>{texts.title}</Headline>
            {expirationDate && (
              <Text color="gray" size="small">
                {texts.subtitle(format(expirationDate, DATE_FORMAT_SHORT_EASY))}
              </Text>
            )}
          </View>
        }
        padding={[2, 1.5]}
        withBorder
      />
      <CardRow
        label={<LimitIncrease offeredLimitMax={offeredLimitMax} offeredLimitMin={offeredLimitMin} />}
        padding={[2, 1.5]}
        value={
          <Pressable
            {...linkTo(routerPaths.limitIncrease, recordPress)}
            color="black"
            text={texts.cta}
            tracking={{location: trackingLocation, trigger: 'obl-lets-do-it'}}
          />
        }
      />
    </Card>
  );
}

const eventOf = (
  {offeredLimitMax, offeredLimitMin, originalLimit}: CreditLineUpgrade,
  pathname: string,
  scope: string,
) => ({
  currentLine: originalLimit,
  location: 'line_upgrade_widget',
  offeredLimitMax,
  offeredLimitMin,
  pathname,
  scope,
});

/** Where large texts end the line, rather than within a figure. */
const MAY_BREAK = '\u200b';

/** One limit, or the range in which the new one will lie. */
function LimitIncrease({
  offeredLimitMax,
  offeredLimitMin,
}: Pick<CreditLineUpgrade, 'offeredLimitMax' | 'offeredLimitMin'>) {
  const [lowest, highest] = [offeredLimitMin, offeredLimitMax].map(formatDollarsDisplay);
  if (offeredLimitMin === offeredLimitMax) {
    return (
      <Text size="large" weight="thick">
        {texts.newLimit(String(lowest))}
      </Text>
    );
  }
  return (
    <View style={styles.texts}>
      <Text size="large" weight="thick">
        {`${lowest}-${MAY_BREAK}${highest}`}
      </Text>
      <Text color="gray" size="small" weight="thick">
        {texts.range}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({texts: {flexShrink: 1}});
