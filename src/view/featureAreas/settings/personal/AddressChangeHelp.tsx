import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {Spacing} from '#/view/components/layout/Spacing';
import {Text} from '#/view/components/text/Text';

/** Says why the address can't be changed, and where to read more. */
export const AddressChangeHelp = () => (
  <Spacing bottom={2} left={3.25} right={3.25}>
    <Text color="gray" size="small">
      {copy.settingsSections.cantChangeAddress(
        <Link isExternal isText openInExternalApp to={EXTERNAL_LINKS.addressChange}>
          <Text color="blue" size="small" underline>
            {copy.settingsSections.cantChangeAddressLink}
          </Text>
        </Link>,
      )}
    </Text>
  </Spacing>
);
