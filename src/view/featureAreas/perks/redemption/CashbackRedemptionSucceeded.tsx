import {copy} from '#/copy/copy';
import {Touchable} from '#/view/components/buttons/Touchable';
import {ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {RedemptionPicture, redemptionStyles} from './RedemptionPicture';

interface CashbackRedemptionSucceededProps {
  /** Dollars. */
  amount: number | null;
  cancelAction: () => void;
}

const {cashbackRedemptionSucceededModal, unknownRedemption} = copy.perks.cashback.existing;

/** Says what was redeemed. A press anywhere on it goes on. */
export const CashbackRedemptionSucceeded = ({amount, cancelAction}: CashbackRedemptionSucceededProps) => (
  <ModalSheet backgroundColor="lightGreen">
    <Touchable
      onPress={cancelAction}
      style={redemptionStyles.content}
      testID="cashback-redemption-succeeded-modal"
    >
      <RedemptionPicture
        title={typeof amount === 'number' ? cashbackRedemptionSucceededModal(amount) : unknownRedemption}
      />
    </Touchable>
  </ModalSheet>
);
