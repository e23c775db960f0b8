import {useState} from 'react';
import {StyleSheet} from 'react-native';
import type {InsightsWidgetType} from '#/constants/insights';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import type {Transaction} from '#/reducers/root/transactions';
import {formatDollarsDisplay} from '#/services/format';
import {Touchable} from '#/view/components/buttons/Touchable';
import {MultipleLoadingItems} from '#/view/components/loading/MultipleLoadingItems';
import {TransactionDetailModal} from '#/view/components/modals/TransactionDetail';
import {trackedPress} from '#/view/components/press/trackedPress';
import {Card} from '#/view/components/rows/Card';
import {CardRow, HeaderLabelText} from '#/view/components/rows/CardRow';
import {rowFeedback} from '#/view/components/rows/rowFeedback';
import {Modal} from '#/view/components/sheetParts/Modal';
import {Text} from '#/view/components/text/Text';
import {useModal} from '#/view/hooks/useModal';
import {InsightsDetails} from '../details/InsightsDetails';
import {TransactionDispute} from '../TransactionDispute';
import {InsightsFullList} from './InsightsFullList';
import {NoPurchasesRow} from './InsightsRow';
import {type InsightsDetailsRecord, InsightsRowItem} from './InsightsRowItem';
import type {InsightsItem} from './items';

interface InsightsWidgetProps {
  data: readonly InsightsItem[];
  loading: boolean;
  title: string;
  total?: number;
  trackingLocation: string;
  type: InsightsWidgetType;
}

const SHOWN_ITEMS = 3;

/**
 * Where most of the month's money went. From here the member gets down to a single purchase, each sheet above the one
 * before: all merchants, one merchant, one purchase, its dispute.
 */
export function InsightsWidget({data, loading, title, total, trackingLocation, type}: InsightsWidgetProps) {
  const fullList = useModal();
  const details = useModal();
  const purchase = useModal();
  const dispute = useModal();
  const [record, setRecord] = useState<InsightsDetailsRecord>();
  const [transaction, setTransaction] = useState<Transaction>();

  const openDetails = (chosen: InsightsDetailsRecord) => {
    setRecord(chosen);
    details.showModal();
  };
  const openTransaction = (chosen: Transaction) => {
    setTransaction(chosen);
    purchase.showModal();
  };
  const openDispute = () => {
    purchase.hideModal();
    dispute.showModal();
  };
  return (
    <Card>
      <CardRow
        label={<HeaderLabelText accessibilityRole="header">{title}</HeaderLabelText>}
        padding={[2, 1.5]}
        value={total ? <Text size="large">{formatDollarsDisplay(total)}</Text> : undefined}
        withBorder
      />
      <FirstItems data={data} loading={loading} openDetailsModal={openDetails} type={type} />
      {!loading && data.length > SHOWN_ITEMS && (
        <Touchable
          {...rowFeedback}
          onPress={trackedPress(
            {location: trackingLocation, trigger: 'show-all-clicked', type},
            fullList.showModal,
          )}
          style={styles.more}
        >
          <Text color="darkGray">{copy.cta.showMore}</Text>
        </Touchable>
      )}
      <Modal
        closeModal={fullList.hideModal}
        modalName={ModalName.insightsFullList}
        visible={fullList.visible}
      >
        <InsightsFullList
          cancelAction={fullList.hideModal}
          data={data}
          openDetailsModal={openDetails}
          title={title}
          type={type}
        />
      </Modal>
      <Modal closeModal={details.hideModal} modalName={ModalName.insightsDetails} visible={details.visible}>
        {record && (
          <InsightsDetails
            cancelAction={details.hideModal}
            data={record}
            openTransactionDetailModal={openTransaction}
          />
        )}
      </Modal>
      <Modal
        closeModal={purchase.hideModal}
        modalName={ModalName.transactionDetail}
        visible={purchase.visible}
      >
        <TransactionDetailModal
          cancelAction={purchase.hideModal}
          item={transaction}
          onPressContactTovra={openDispute}
        />
      </Modal>
      <Modal
        closeModal={dispute.hideModal}
        modalName={ModalName.transactionDispute}
        visible={dispute.visible}
      >
        {transaction && <TransactionDispute cancelAction={dispute.hideModal} transaction={transaction} />}
      </Modal>
    </Card>
  );
}

type FirstItemsProps = Pick<InsightsWidgetProps, 'data' | 'loading' | 'type'> & {
  openDetailsModal: (record: InsightsDetailsRecord) => void;
};

function FirstItems({data, loading, openDetailsModal, type}: FirstItemsProps) {
  if (loading) return <MultipleLoadingItems />;
  if (data.length === 0) return <NoPurchasesRow type={type} />;
  return data
    .slice(0, SHOWN_ITEMS)
    .map((item, index) => (
      <InsightsRowItem
        item={item}
        key={index}
        openDetailsModal={openDetailsModal}
        showBorder={index < data.length - 1}
        type={type}
      />
    ));
}

const styles = StyleSheet.create({more: {alignItems: 'center', paddingVertical: 16}});
