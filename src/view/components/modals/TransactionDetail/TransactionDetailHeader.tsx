/*
 * Chooses the heading of the transaction sheet. Purchases and returns get the merchant's name,
 * with a thumbnail and the vendor text where these add something. Other transactions get a plain
 * title, found by type first, then by vendor, then from a general text.
 */
import {StyleSheet, View} from 'react-native';
import {TransactionTypeId} from '#/constants/transactions';
import {copy} from '#/copy/copy';
import {transactionName} from '#/copy/transactionNames';
import type {Transaction} from '#/reducers/root/transactions';
import {isTransactionPurchase} from '#/selectors/activityFeed/transactionItems';
import {Thumbnail} from '#/view/components/pictures/Thumbnail';
import {ModalRow, ModalTitle} from '#/view/components/sheetParts/ModalLayout';
import {SmallThickText} from '#/view/components/text/SmallThickText';
import theme from '#/view/styles/theme';

/** Who the transaction was with, else what it is. */
export function TransactionDetailHeader({transaction}: {transaction: Transaction}) {
  const {transactionTypeId, vendor} = transaction;
  // Returns are let in by their type ID, so that they show the merchant in the same way as
  // purchases.
  const isPurchaseOrReturn =
    isTransactionPurchase(transaction) || transactionTypeId === TransactionTypeId.RETURN;
  return (
    <ModalRow thin>
      {isPurchaseOrReturn ? (
        <PurchaseHeader transaction={transaction} />
      ) : (
        <ModalTitle>
          {transactionName(transactionTypeId) ?? vendor ?? copy.transaction.type.default}
        </ModalTitle>
      )}
    </ModalRow>
  );
}

function PurchaseHeader({transaction}: {transaction: Transaction}) {
  const {brandDetails, icon, sanitizedMerchantName, vendor} = transaction;
  // The brand's name is preferred, then the sanitized one, then the vendor text. With the brand
  // name Shop and the vendor SHOP 0042, the title is Shop and the vendor stands below it. Without
  // the first two names the title is the vendor itself, and the second line is dropped as a
  // duplicate.
  const merchant = brandDetails?.name ?? sanitizedMerchantName ?? vendor;
  // An empty logo address counts as none here. Without logo and icon the whole box is left out,
  // including its margin, so the title starts at the edge.
  const hasThumbnail = Boolean(brandDetails?.logoUrl || icon);
  return (
    <View style={styles.header}>
      {hasThumbnail && (
        <View style={styles.thumbnail}>
          <Thumbnail
            iconBackground="lighterGray"
            iconColor="gray"
            iconName={icon ?? undefined}
            imageUrl={brandDetails?.logoUrl}
            title={merchant ?? undefined}
          />
        </View>
      )}
      <View style={styles.texts}>
        <ModalTitle numberOfLines={1}>{merchant}</ModalTitle>
        {vendor && vendor !== merchant && (
          <SmallThickText color="gray" numberOfLines={1} style={styles.vendor}>
            {vendor}
          </SmallThickText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {alignItems: 'center', flexDirection: 'row', width: '100%'},
  texts: {flex: 1},
  thumbnail: {marginRight: 12},
  vendor: {fontFamily: theme.fonts.regular},
});
