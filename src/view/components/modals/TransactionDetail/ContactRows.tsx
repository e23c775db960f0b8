/*
 * Renders the help rows of a transaction: cancelling a subscription, contacting the merchant and
 * contacting Tovra. The first two open addresses outside the app, while the last calls back to its
 * owner. Addresses for the merchant row come from merchantContacts, which leaves unusable ones
 * empty, and this row shows an icon for each that remains. The two other rows share one layout
 * with an arrow.
 */
import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import type {BrandDetails} from '#/reducers/root/transactions';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {Touchable} from '#/view/components/buttons/Touchable';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {rowFeedback} from '#/view/components/rows/rowFeedback';
import {ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';
import {merchantContacts} from './merchantContacts';

const {cancelSubscription, contact} = copy.transaction;

interface CancelSubscriptionProps {
  /** The merchant's page for it. */
  address: string;
  merchantName?: string | null;
}

export const CancelSubscription = ({address, merchantName}: CancelSubscriptionProps) => (
  <Link
    isExternal
    openInExternalApp
    to={address}
    tracking={{
      location: 'transaction-detail-modal-cancel-subscription',
      trigger: 'cancel_subscription_help',
    }}
  >
    <ArrowRow text={cancelSubscription(merchantName)} />
  </Link>
);

/** The ways in which a merchant can be reached; an article on it where none is known. */
export function MerchantContact({brandDetails}: {brandDetails: BrandDetails}) {
  // An unusable address arrives as undefined or as an empty string, depending on its kind. The
  // filter below tests for truthiness and so drops both.
  const {email, phone, website} = merchantContacts(brandDetails);
  // The order here is the order on screen. With a mail address and a website but no number, two
  // icons appear with one divider between them.
  const ways = [
    {icon: 'ic_phone_circle', to: phone, trigger: 'call_merchant'},
    {icon: 'ic_circle_email', to: email, trigger: 'email_merchant'},
    {icon: 'ic_globe', to: website, trigger: 'see_merchant_help_website'},
  ].filter(({to}) => to);
  // Its icon is also the mark by which the code below recognizes the article and makes it smaller.
  // None of the ways above may use the same icon, and theirs must differ from each other, since
  // icons are the keys of the list.
  const article = {
    icon: 'ic_circle_arrow_right',
    to: EXTERNAL_LINKS.contactMerchant,
    trigger: 'see_contact_merchant_kb_article',
  };
  return (
    <ModalRow thin>
      <Text color="gray" size="small" style={styles.text}>
        {contact.merchant(brandDetails.name ?? contact.theMerchant)}
      </Text>
      <View style={styles.ways}>
        {(ways.length > 0 ? ways : [article]).map(({icon, to, trigger}, index) => (
          <Fragment key={icon}>
            {index > 0 && <View style={styles.divider} />}
            <Link
              isExternal
              openInExternalApp
              style={[styles.way, icon === article.icon && styles.onlyWay]}
              to={to}
              tracking={{location: 'transaction-detail-modal-contact-merchant-section', trigger}}
            >
              <FontIcon color="blue" iconName={icon} size={icon === article.icon ? 'small' : 'medium'} />
            </Link>
          </Fragment>
        ))}
      </View>
    </ModalRow>
  );
}

export const TovraContact = ({onPress}: {onPress: () => void}) => (
  <Touchable {...rowFeedback} onPress={onPress}>
    <ArrowRow text={contact.tovra} />
  </Touchable>
);

/**
 * Has no press handling of its own; the Link or Touchable around it provides that.
 */
const ArrowRow = ({text}: {text: string}) => (
  <ModalRow thin>
    <Text color="gray" size="small" style={styles.text}>
      {text}
    </Text>
    <FontIcon color="blue" iconName="ic_circle_arrow_right" size="small" />
  </ModalRow>
);

/**
 * Each target is 44 high, and the vertical margins of -12 take 24 off again, so the icons add only
 * 20 to the row, the height of the divider. The style onlyWay is applied after way, so its width
 * of 44 replaces 48.
 */
const styles = StyleSheet.create({
  divider: {backgroundColor: theme.colors.lightestGray, height: 20, width: 2},
  /** Its icon is smaller, and ends on the same edge. */
  onlyWay: {width: 44},
  text: {flex: 1},
  way: {alignItems: 'center', height: 44, justifyContent: 'center', width: 48},
  // The icons are larger targets than they look, and the last one ends on the sheet's inner edge.
  ways: {alignItems: 'center', flexDirection: 'row', marginRight: -12, marginVertical: -12},
});
