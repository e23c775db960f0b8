import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS, SUPPORT_EMAIL, SUPPORT_PHONE_NUMBER_STRING} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {FontIcon, type FontIconProps} from '#/view/components/icons/FontIcon';
import {Card} from '#/view/components/rows/Card';
import {Headline} from '#/view/components/text/Headline';
import {LinkText} from '#/view/components/text/LinkText';
import {Text} from '#/view/components/text/Text';

/** Tells a member whose identity has to be verified whom to turn to. */
export const IdentityVerification = () => (
  <Card>
    <View style={styles.content}>
      <Headline>{copy.identityVerification.contact.header}</Headline>
      <Text color="gray">{copy.identityVerification.contact.body}</Text>
      <ContactLink iconName="ic_telephone" text={SUPPORT_PHONE_NUMBER_STRING} to={dynamic.phoneSupport} />
      <ContactLink iconName="ic_envelope" text={SUPPORT_EMAIL} to={dynamic.mailToSupport} />
    </View>
  </Card>
);

const {dynamic} = EXTERNAL_LINKS;

interface ContactLinkProps {
  iconName: FontIconProps['iconName'];
  text: string;
  to: string;
}

const ContactLink = ({iconName, text, to}: ContactLinkProps) => (
  <Link isExternal openInExternalApp to={to}>
    <View style={styles.link}>
      <FontIcon color="blue" iconName={iconName} size="small" />
      <LinkText style={styles.address}>{text}</LinkText>
    </View>
  </Link>
);

const styles = StyleSheet.create({
  address: {flexShrink: 1, minWidth: 0},
  content: {gap: 12, padding: 24},
  link: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    gap: 12,
    maxWidth: '100%',
    minHeight: 32,
  },
});
