import {activateModal} from '#/actions/creators';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {incomeSelector} from '#/selectors/income';
import {formatDollarsDisplay} from '#/services/format';
import {Card} from '#/view/components/atoms/Card';
import {LoadingCard} from '#/view/components/atoms/LoadingCard';
import {trackedPress} from '#/view/components/atoms/trackedPress';
import {canOpen} from '#/view/components/canOpen';
import {useAppDispatch, useAppSelector, useFeatureFlag, useFetchStatus} from '#/view/hooks';
import {DetailRow} from './DetailRow';

/** What the member has said to earn in a year. */
export function IncomeCard() {
  const dispatch = useAppDispatch();
  const {annualIncome} = useAppSelector(incomeSelector);
  const isLoading = useFetchStatus('getIncome') === FETCH_STATUS.FETCHING;
  if (!useFeatureFlag('INCOME_UPDATE') || typeof annualIncome !== 'number') return null;
  if (isLoading) return <LoadingCard />;

  const openUpdate = trackedPress({location: 'Personal', trigger: 'Income card'}, () =>
    dispatch(activateModal({modalName: ModalName.incomeUpdate})),
  );
  return (
    <Card webHighlightOnHover>
      <DetailRow
        iconName="ic_caret_right"
        onPress={canOpen(ModalName.incomeUpdate) ? openUpdate : undefined}
        subtitle={annualIncome === 0 ? '' : formatDollarsDisplay(annualIncome)}
        title={copy.incomeSettingsCard.title}
      />
    </Card>
  );
}
