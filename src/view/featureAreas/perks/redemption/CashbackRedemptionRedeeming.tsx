import {View} from 'react-native';
import {copy} from '#/copy/copy';
import {LoadingSpinner} from '#/view/components/atoms/LoadingSpinner';
import {ModalSheet} from '#/view/components/atoms/ModalLayout';
import {RedemptionPicture, redemptionStyles} from './RedemptionPicture';

/** Shows while the back-end redeems. */
export const CashbackRedemptionRedeeming = () => (
  <ModalSheet backgroundColor="lightGreen">
    <View style={redemptionStyles.content}>
      <RedemptionPicture title={copy.perks.cashback.existing.cashbackRedemptionRedeemingModal} />
      <LoadingSpinner color="black" />
    </View>
  </ModalSheet>
);
