import {View} from 'react-native';
import {copy} from '#/copy/copy';
import {Pressable} from '#/view/components/buttons/Pressable';
import {LoadingSpinner} from '#/view/components/loading/LoadingSpinner';
import {ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useLongWait} from '#/view/hooks/useLongWait';
import {RedemptionPicture, redemptionStyles} from './RedemptionPicture';

/** Shows while the back-end redeems. */
export function CashbackRedemptionRedeeming({onClose}: {onClose: () => void}) {
  const isLongWait = useLongWait();
  return (
    <ModalSheet backgroundColor="lightGreen">
      <View style={redemptionStyles.content}>
        <RedemptionPicture title={copy.perks.cashback.existing.cashbackRedemptionRedeemingModal} />
        <LoadingSpinner color="black" />
        {isLongWait && (
          <>
            <Text align="center" role="status">
              {copy.longWait}
            </Text>
            <Pressable
              color="black"
              onPress={onClose}
              text={copy.cta.close}
              tracking={{location: 'perks', trigger: 'close-slow-redemption'}}
            />
          </>
        )}
      </View>
    </ModalSheet>
  );
}
