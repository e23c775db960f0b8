import {Linking, Platform} from 'react-native';
import {copy} from '#/copy/copy';
import {ADD_TO_WALLET_URLS} from '#/services/externalLinks';
import {withOnPressTracking} from '#/view/components/buttons/withOnPressTracking';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';

/** Opens the wallet of the phone, to which the member may add the card. */
export const AddToWalletWidget = () => (
  <Card href={walletAddress} onPress={openWallet} testID="AddToWalletWidget" webHighlightOnHover>
    <CardRow
      label={
        <Text color="darkGray" size="large" weight="thick">
          {isApple ? copy.settingsSections.addApplePay : copy.settingsSections.addGooglePay}
        </Text>
      }
      padding={[2, 1.5]}
      value={<FontIcon color="darkGray" iconName="ic_wallet" />}
    />
  </Card>
);

const isApple = Platform.OS === 'ios';
const walletAddress = isApple ? ADD_TO_WALLET_URLS.iOS : ADD_TO_WALLET_URLS.android;

const openWallet = withOnPressTracking(isApple ? 'add-to-apple-pay' : 'add-to-google-pay', () =>
  Linking.openURL(walletAddress),
);
