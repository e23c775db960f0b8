import {useState} from 'react';
import {activateModal} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import type {PendingPaymentSourceAccount} from '#/reducers/root/paymentSources';
import {pendingPaymentSourcesSelector} from '#/selectors/paymentSources';
import {Link} from '#/view/components/buttons/Link';
import {Tag} from '#/view/components/rows/Tag';
import {ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {AccountRow} from './AccountRow';

/** The accounts that are still being verified. Pressing one tells how to send more documents. */
export function PendingPaymentSources(props: Omit<PendingPaymentSourceProps, 'source'>) {
  const sources = useAppSelector(pendingPaymentSourcesSelector);
  return Object.values(sources).map(source => (
    <PendingPaymentSource {...props} key={source.id} source={source} />
  ));
}

interface PendingPaymentSourceProps {
  /** Called before the sheet for documents takes the place of the one that shows the account. */
  onOpenUpload?: () => void;
  source: PendingPaymentSourceAccount;
  trackingLocation: string;
}

function PendingPaymentSource({onOpenUpload, source, trackingLocation}: PendingPaymentSourceProps) {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const {bankAccountId, institutionName, lastFour} = source;
  const openUpload = () => {
    const data = {bankAccountId, institutionName, lastFour};
    onOpenUpload?.();
    dispatch(activateModal({data, modalName: ModalName.verifyBankDocuments}));
  };
  return (
    <>
      <AccountRow
        accessibilityState={{expanded: isOpen}}
        label={lastFour ? `${institutionName}...${lastFour}` : institutionName}
        onPress={() => setOpen(!isOpen)}
      >
        <Tag color="blue" text={copy.accounts.inReview} />
      </AccountRow>
      {isOpen && (
        <ModalRow thin>
          <Text color="gray">
            {copy.accounts.uploadMoreDocs(
              <Link
                color="blue"
                isText
                onPress={openUpload}
                tracking={{location: trackingLocation, trigger: 'uploadDocuments'}}
              >
                {copy.accounts.here}
              </Link>,
            )}
          </Text>
        </ModalRow>
      )}
    </>
  );
}
