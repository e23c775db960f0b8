/*
 * Shows the monthly spending plan as a switch with a line of detail below it. The outer component
 * follows the fetch status and mounts the inner one only after success, so the inner one can read
 * the plan from the store without handling loading or failure. A press changes nothing here: it
 * opens a sheet, and the card follows the store.
 */
import {activateModal} from '#/actions/creators';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {ModalName} from '#/constants/modalNames';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {copy} from '#/copy/copy';
import {productInteractionHasTypeSelector} from '#/selectors/productInteractions';
import {spendingPlanSelector} from '#/selectors/spendingSummary';
import {formatDollarsDisplay} from '#/services/format';
import {withOnPressTracking} from '#/view/components/buttons/withOnPressTracking';
import {LoadingCard} from '#/view/components/loading/LoadingCard';
import {ErrorCard} from '#/view/components/notices/ErrorCard';
import {pointerOnly} from '#/view/components/press/pointerOnly';
import {Card} from '#/view/components/rows/Card';
import {LabelText} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';
import {ListRow} from './ListRow';
import {SwitchRow} from './SwitchRow';

const {settings, title} = copy.spendingPlanner;

/** How much the member means to spend each month. Nothing shows until that is known, or "off" would be a guess. */
export function SpendingPlanner() {
  // Two statuses are named, and any other one shows the loading card, including one from before
  // the request has begun.
  const status = useFetchStatus('getSpendingPlan');
  if (status === FETCH_STATUS.FAIL) return <ErrorCard />;
  return status === FETCH_STATUS.SUCCESS ? <Plan /> : <LoadingCard height={126} />;
}

/** The plan is changed in its sheet. */
function Plan() {
  const dispatch = useAppDispatch();
  const {amount, isEnabled} = useAppSelector(spendingPlanSelector);
  const knowsPlanner = useAppSelector(knowsPlannerSelector);
  // The card and its switch share this handler, so pressing either opens the same sheet. Members
  // who have not completed the welcome get the introduction, and the others go straight to
  // editing.
  const openPlanner = withOnPressTracking('spending-planner', () =>
    dispatch(
      activateModal({
        isDismissible: true,
        modalName: knowsPlanner ? ModalName.editSpendingPlanner : ModalName.spendingPlannerIntro,
      }),
    ),
  );
  // The amount shows only if the plan is on and the amount is not zero or missing. With isEnabled
  // true and an amount of 500 the amount row appears; with an amount of 0 the switch stays on, but
  // the subtitle takes that row.
  return (
    <Card {...pointerOnly} onPress={openPlanner} webHighlightOnHover>
      <SwitchRow
        isOn={isEnabled}
        label={title}
        onPress={openPlanner}
        trigger="toggle-spending-planner"
        withBorder
      />
      {isEnabled && amount ? (
        <ListRow
          label={<LabelText text={copy.amount} />}
          value={<Text color="blue">{formatDollarsDisplay(amount)}</Text>}
        />
      ) : (
        <ListRow label={<LabelText text={settings.subtitle} />} />
      )}
    </Card>
  );
}

/**
 * Built once at module level, so useAppSelector gets the same function on each render and not a
 * newly made selector.
 */
const knowsPlannerSelector = productInteractionHasTypeSelector(
  productInteractionNames.SPENDING_PLANNER_WELCOME,
  productInteractionTypes.COMPLETED,
);
