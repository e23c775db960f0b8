import {activateModal} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {copy} from '#/copy/copy';
import {productInteractionHasTypeSelector} from '#/selectors/productInteractions';
import {spendingPlanSelector} from '#/selectors/spendingSummary';
import {formatDollarsDisplay} from '#/services/format';
import {Card} from '#/view/components/atoms/Card';
import {LabelText} from '#/view/components/atoms/CardRow';
import {pointerOnly} from '#/view/components/atoms/pointerOnly';
import {Text} from '#/view/components/atoms/Text';
import {withOnPressTracking} from '#/view/components/ui/withOnPressTracking';
import {useAppDispatch, useAppSelector} from '#/view/hooks';
import {ListRow} from './ListRow';
import {SwitchRow} from './SwitchRow';

const {settings, title} = copy.spendingPlanner;

/** How much the member means to spend each month. The plan is changed in its sheet. */
export function SpendingPlanner() {
  const dispatch = useAppDispatch();
  const {amount, isEnabled} = useAppSelector(spendingPlanSelector);
  const knowsPlanner = useAppSelector(knowsPlannerSelector);
  const openPlanner = withOnPressTracking('spending-planner', () =>
    dispatch(
      activateModal({
        isDismissible: true,
        modalName: knowsPlanner ? ModalName.editSpendingPlanner : ModalName.spendingPlannerIntro,
      }),
    ),
  );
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

const knowsPlannerSelector = productInteractionHasTypeSelector(
  productInteractionNames.SPENDING_PLANNER_WELCOME,
  productInteractionTypes.COMPLETED,
);
