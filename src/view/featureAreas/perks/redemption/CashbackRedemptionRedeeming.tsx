import {View} from 'react-native';
import {copy} from '#/copy/copy';
import {Pressable} from '#/view/components/buttons/Pressable';
import {LoadingSpinner} from '#/view/components/loading/LoadingSpinner';
import {StatusText} from '#/view/components/notices/StatusText';
import {ModalSheet} from '#/view/components/sheetParts/ModalLayout';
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
            <StatusText align="center">{copy.longWait}</StatusText>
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
