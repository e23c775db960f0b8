import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {activateModal} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import type {PendingPaymentSourceAccount} from '#/reducers/root/paymentSources';
import {getAccountName} from '#/selectors/getAccountName';
import {Touchable} from '#/view/components/buttons/Touchable';
import {VerticalReveal} from '#/view/components/layout/VerticalReveal';
import {trackedPress} from '#/view/components/press/trackedPress';
import {CardRow, LabelText} from '#/view/components/rows/CardRow';
import {Tag} from '#/view/components/rows/Tag';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch} from '#/view/hooks/store';

/** An account whose documents are being checked. Pressing it tells how to send more. */
export function PendingAccount({account, isLast}: {account: PendingPaymentSourceAccount; isLast: boolean}) {
  const dispatch = useAppDispatch();
  const [isRevealed, setRevealed] = useState(false);
  const {bankAccountId, institutionName, lastFour} = account;
  const uploadDocuments = () =>
    dispatch(
      activateModal({
        data: {bankAccountId, institutionName, lastFour},
        modalName: ModalName.verifyBankDocuments,
      }),
    );
  const uploadLink = (
    <Text
      color="blue"
      onPress={trackedPress(
        {location: 'pending-accounts-modal', trigger: 'uploadDocuments'},
        uploadDocuments,
      )}
      size="small"
      weight="thick"
    >
      {copy.accounts.here}
    </Text>
  );
  return (
    <CardRow
      label={
        <View style={styles.label}>
          <Touchable aria-expanded={isRevealed} hitSlop={10} onPress={() => setRevealed(!isRevealed)}>
            <LabelText text={getAccountName(null, institutionName, lastFour)} />
          </Touchable>
          <VerticalReveal revealed={isRevealed}>
            <Text color="gray" size="small" style={styles.hint}>
              {copy.accounts.uploadMoreDocs(uploadLink)}
            </Text>
          </VerticalReveal>
        </View>
      }
      padding={[2, 1.5]}
      value={<Tag color="blue" text={copy.accounts.inReview} />}
      withBorder={!isLast}
    />
  );
}

const styles = StyleSheet.create({hint: {marginTop: 4}, label: {flexShrink: 1}});
