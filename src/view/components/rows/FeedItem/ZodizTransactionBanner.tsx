/*
 * Shows a strip with a small picture, a linked text and a dismiss button. The link gets its props
 * from a hook that is given the partner's address and an analytics event, while the button only
 * reports to the parent. The strip keeps no state of its own, so the parent has to stop rendering
 * it after a dismissal.
 */
import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {zodizLink} from '#/services/partnerLinks';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Touchable} from '#/view/components/buttons/Touchable';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Text} from '#/view/components/text/Text';
import {useOpenUrl} from '#/view/hooks/useOpenUrl';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import theme from '#/view/styles/theme';
import {innerFocusRing} from '../rowFeedback';

interface ZodizTransactionBannerProps {
  /**
   * The argument can only be `false`, yet a boolean state setter fits here as it is.
   */
  onDismiss: (isWanted: false) => void;
  withBorder: boolean;
}

/** Offers a comparison of rates under what the member has paid for an insurance. */
export function ZodizTransactionBanner({onDismiss, withBorder}: ZodizTransactionBannerProps) {
  // `partnerPage` is declared further down, but it is set by the time a render reads it, because
  // the whole module has run by then.
  const partner = useOpenUrl(partnerPage, analyticsEvents.ZODIZ.HOME_FEED_BANNER_CLICKED, {
    location: 'home-page-transaction-feed-banner',
    trigger: 'zodiz-compare-rates',
  });
  // The second text is nested in the first, so both flow and break as one paragraph.
  const {body, bold_link_body} = copy.partners.zodiz_home_transaction_banner;
  return (
    <View style={[styles.banner, withBorder && styles.withBorder]}>
      <Touchable {...innerFocusRing} {...partner} accessibilityRole="link" style={styles.link}>
        <CustomImage alt="" height={15} source={IMAGE_SOURCES.zodizHomePageTransactionLogo} width={15} />
        <Text size="small" style={styles.text}>
          {body}
          <Text size="small" underline weight="thick">
            {bold_link_body}
          </Text>
        </Text>
      </Touchable>
      <PressableIcon
        accessibilityLabel={copy.controls.dismiss}
        backgroundSize="medium"
        color="darkGray"
        iconName="ic_x"
        onPress={() => onDismiss(false)}
        size="xxs"
      />
    </View>
  );
}

/**
 * Built once, when the module loads.
 */
const partnerPage = zodizLink('dashboard_activity_feed_banner_blue', 'compare_insurance_rates');

/**
 * The link takes the width that the icon leaves, and its text shrinks instead of pushing the icon
 * out.
 */
const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    backgroundColor: theme.colors.lightestGray2,
    flexDirection: 'row',
    // The glyph, not the target around it, ends where the amounts do.
    paddingRight: 3,
  },
  link: {alignItems: 'center', flex: 1, flexDirection: 'row', paddingLeft: 16, paddingVertical: 12},
  text: {flexShrink: 1, marginLeft: 8},
  withBorder: {borderBottomWidth: 2, borderColor: theme.colors.lightestGray},
});
