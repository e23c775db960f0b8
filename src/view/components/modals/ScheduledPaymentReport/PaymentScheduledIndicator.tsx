/*
 * Confirms a scheduled payment with a picture, a line of text and the amount, centred in a tall
 * block. The amount is left out when it is undefined and also when it is 0.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {copy} from '#/copy/copy';
import {formatDollarsDisplay} from '#/services/format';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Text} from '#/view/components/text/Text';
import IMAGE_SOURCES from '#/view/styles/imageSources';

/** Says that a payment is on its way, over the larger part of the window. */
export function PaymentScheduledIndicator({paymentAmount}: {paymentAmount?: number}) {
  // Follows the window when it is resized or rotated: at a height of 800 the block is at least 504
  // high.
  const {height} = useWindowDimensions();
  return (
    <View style={[styles.content, {minHeight: 0.63 * height}]} testID={PaymentScheduledIndicator.testID}>
      <CustomImage alt="" height={150} source={IMAGE_SOURCES.peaceHand} width={152} />
      <Text align="center" size="large" weight="thick">
        {copy.scheduledPaymentDetails.paymentScheduled}
      </Text>
      {paymentAmount ? (
        <Text align="center" size="xxl" weight="thin">
          {formatDollarsDisplay(paymentAmount)}
        </Text>
      ) : null}
    </View>
  );
}

// Set on the function itself, so whoever imports the component can find its test ID there.
PaymentScheduledIndicator.testID = 'scheduledPaymentSuccessIndicator';

const styles = StyleSheet.create({
  content: {alignItems: 'center', flex: 1, gap: 16, justifyContent: 'center'},
});
