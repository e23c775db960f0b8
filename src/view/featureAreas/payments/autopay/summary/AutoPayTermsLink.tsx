import {StyleSheet} from 'react-native';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import type {Tracking} from '#/view/components/press/trackedPress';
import {Text} from '#/view/components/text/Text';

/** What the member authorises by saving. */
export const AutoPayTermsLink = ({tracking}: {tracking: Tracking}) => (
  <Text color="gray" size="small">
    {copy.autopayDisclaimerText(
      copy.save,
      <Link
        isExternal
        isText
        openInExternalApp
        style={styles.link}
        to={EXTERNAL_LINKS.autopayTerms}
        tracking={tracking}
      >
        {copy.autopay.termsLinkText}
      </Link>,
    )}
  </Text>
);

const styles = StyleSheet.create({link: {textDecorationLine: 'underline'}});
