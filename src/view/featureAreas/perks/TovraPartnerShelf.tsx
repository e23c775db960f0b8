import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {zodizLink} from '#/services/partnerLinks';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useOpenUrl} from '#/view/hooks/useOpenUrl';
import IMAGE_SOURCES from '#/view/styles/imageSources';

/** Leads to a partner that compares insurances. */
export function TovraPartnerShelf() {
  const partner = useOpenUrl(partnerPage, analyticsEvents.ZODIZ.PERKS_CARD_CLICKED, {
    location: 'perks-page-partners-card',
    trigger: 'zodiz-start-saving-with-zodiz',
  });
  useEffect(() => {
    analyticsEvents.ZODIZ.PROMO_RENDERED.record({screen: 'perks', type: 'feedBanner'});
  }, []);
  const {body, header} = copy.partners.zodiz_perks_card;
  return (
    <Card {...partner} webHighlightOnHover>
      <CardRow padding={[2.5, 1.5]}>
        <View style={styles.row}>
          <CustomImage alt="" height={43} source={IMAGE_SOURCES.zodizPerksPageCardLogo} width={43} />
          <View style={styles.texts}>
            <Text weight="thick">{header}</Text>
            <Text>{body}</Text>
          </View>
          <PressableIcon
            backgroundColor="black"
            backgroundSize="medium"
            color="white"
            iconName="ic_arrow_right"
          />
        </View>
      </CardRow>
    </Card>
  );
}

const partnerPage = zodizLink('perks_partners_card_white', 'overpaying');

const styles = StyleSheet.create({
  row: {alignItems: 'center', flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  texts: {flexBasis: 100, flexGrow: 1, flexShrink: 1},
});
