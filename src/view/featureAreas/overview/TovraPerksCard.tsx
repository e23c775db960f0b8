import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {createProductInteraction} from '#/actions/requests';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {copy} from '#/copy/copy';
import {zodizLink} from '#/services/partnerLinks';
import {Pressable} from '#/view/components/buttons/Pressable';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Card} from '#/view/components/rows/Card';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch} from '#/view/hooks/store';
import {useOpenUrl} from '#/view/hooks/useOpenUrl';
import IMAGE_SOURCES from '#/view/styles/imageSources';

/** Offers a partner that compares insurances. */
export function TovraPerksCard() {
  const dispatch = useAppDispatch();
  const partner = useOpenUrl(partnerPage, analyticsEvents.ZODIZ.HOME_CARD_CLICKED, {
    location: 'home-page-partners-card',
    trigger: 'zodiz-learn-more',
  });
  useEffect(() => {
    analyticsEvents.ZODIZ.PROMO_RENDERED.record({screen: 'home', type: 'feedBanner'});
  }, []);
  const dismiss = () =>
    dispatch(
      createProductInteraction({
        lastInteractionType: productInteractionTypes.DISMISSED,
        name: productInteractionNames.ZODIZ_HOME_PAGE_CARD_LOGO_DISMISSED,
      }),
    );
  const {body, body_B, bold_body, header} = copy.partners.zodiz_home_card;
  return (
    <Card backgroundColor="lightestPurple" borderColor="transparent">
      <View style={styles.circle} />
      <View style={styles.content}>
        <View style={styles.line}>
          <Text accessibilityRole="header" weight="thick">
            {header}
          </Text>
          <View style={styles.closeIcon}>
            <PressableIcon
              accessibilityLabel={copy.controls.dismiss}
              backgroundSize="large"
              color="black"
              iconName="ic_x"
              onPress={dismiss}
            />
          </View>
        </View>
        <Text>
          {body}
          <Text weight="thick">{bold_body}</Text>
          {body_B}
        </Text>
        <View style={[styles.line, styles.foot]}>
          <Pressable {...partner} color="purple" text={copy.learnMore} />
          <CustomImage alt="" height={50} source={IMAGE_SOURCES.zodizHomePageCardLogo} width={50} />
        </View>
      </View>
    </Card>
  );
}

const partnerPage = zodizLink('dashboard_promotional_banner_blue', 'save_on_personal_insurance');

const CIRCLE_SIZE = 516;

const styles = StyleSheet.create({
  circle: {
    backgroundColor: 'white',
    borderRadius: CIRCLE_SIZE / 2,
    bottom: -386,
    height: CIRCLE_SIZE,
    position: 'absolute',
    right: -134,
    width: CIRCLE_SIZE,
  },
  /** The glyph, not the circle around it, ends where the texts do. */
  closeIcon: {marginRight: -12},
  content: {paddingBottom: 24, paddingHorizontal: 26, paddingTop: 12},
  foot: {flexWrap: 'wrap', gap: 16, marginTop: 16},
  line: {alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between'},
});
