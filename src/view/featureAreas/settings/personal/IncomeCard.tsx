import {FETCH_STATUS} from '#/constants/fetchStatus';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {incomeSelector} from '#/selectors/incomeUpdate';
import {formatDollarsDisplay} from '#/services/format';
import {LoadingCard} from '#/view/components/loading/LoadingCard';
import {onDemand} from '#/view/components/loading/onDemand';
import {trackedPress} from '#/view/components/press/trackedPress';
import {Card} from '#/view/components/rows/Card';
import {Modal} from '#/view/components/sheetParts/Modal/Modal';
import {useAppSelector} from '#/view/hooks/store';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';
import {useModal} from '#/view/hooks/useModal';
import {DetailRow} from './DetailRow';

const IncomeUpdateModalContent = onDemand(
  async () => (await import('#/view/components/modals/IncomeUpdate')).IncomeUpdateModalContent,
);

/** What the member has said to earn in a year, and the way to the form that changes it. */
export function IncomeCard() {
  const {annualIncome} = useAppSelector(incomeSelector);
  const isLoading = useFetchStatus('getIncome') === FETCH_STATUS.FETCHING;
  const {hideModal, showModal, visible} = useModal();
  if (!useFeatureFlag('INCOME_UPDATE') || typeof annualIncome !== 'number') return null;
  return (
    <>
      {isLoading ? (
        <LoadingCard />
      ) : (
        <Card webHighlightOnHover>
          <DetailRow
            iconName="ic_caret_right"
            onPress={trackedPress({location: 'Personal', trigger: 'Income card'}, showModal)}
            subtitle={annualIncome === 0 ? '' : formatDollarsDisplay(annualIncome)}
            title={copy.incomeSettingsCard.title}
          />
        </Card>
      )}
      <Modal closeModal={hideModal} modalName={ModalName.incomeUpdate} visible={visible}>
        <IncomeUpdateModalContent dismissModal={hideModal} />
      </Modal>
    </>
  );
}
