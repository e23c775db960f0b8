import {useState} from 'react';
import {updateSpendingPlan} from '#/actions/requests';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {availableCreditLimitSelector} from '#/selectors/card';
import {isOperationInFlightSelector, operationErrorSelector} from '#/selectors/operations';
import {chargesThisMonthSelector, spendingPlanSelector} from '#/selectors/spendingSummary';
import {normalizeTypedAmount} from '#/services/money';
import {AmountInput} from '#/view/components/fields/AmountInput';
import {ModalErrorLine} from '#/view/components/fields/ModalErrorLine';
import {Toggle} from '#/view/components/fields/Toggle';
import {LoadingBar} from '#/view/components/rows/LoadingBar';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalBody, ModalButtonSection, ModalRow, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useRequest} from '#/view/hooks/useRequest';
import {getInitialAmount, getMax} from './planAmounts';

const {edit, title} = copy.spendingPlanner;
const TRACKING_LOCATION = 'spending-planner-edit-modal';
const saveErrorSelector = operationErrorSelector('updateSpendingPlan');

/** Switches the monthly plan on or off and sets its amount. The store closes the sheet once both are saved. */
export function EditSpendingPlanner({cancelAction}: {cancelAction: () => void}) {
  const {send} = useRequest();
  const plan = useAppSelector(spendingPlanSelector);
  const maximum = getMax(
    useAppSelector(chargesThisMonthSelector),
    useAppSelector(availableCreditLimitSelector),
  );
  const [amount, setAmount] = useState(() => getInitialAmount(plan.amount, maximum));
  const [enable, setEnabled] = useState(plan.isEnabled);
  // A save goes on when its sheet is closed, so the next one has to know of it.
  const isSaving = useAppSelector(state => isOperationInFlightSelector(state, 'updateSpendingPlan'));
  const error = useAppSelector(saveErrorSelector);
  const save = () => {
    send(updateSpendingPlan({amount: Number(normalizeTypedAmount(amount)), enable}));
    analyticsEvents.ON_PRESS.record({
      amount,
      enable,
      location: TRACKING_LOCATION,
      max: maximum,
      trigger: 'submit',
    });
  };
  return (
    <ModalSheet>
      <ModalBody>
        <ModalRow thin>
          <Headline>{title}</Headline>
        </ModalRow>
        <ModalRow thin>
          {isSaving ? (
            <LoadingBar fullWidth height={24} />
          ) : (
            <>
              <Text color="gray">{enable ? edit.on : edit.off}</Text>
              <Toggle
                accessibilityLabel={title}
                active={enable}
                onPress={() => setEnabled(!enable)}
                tracking={{location: TRACKING_LOCATION, trigger: 'toggle-spending-planner'}}
              />
            </>
          )}
        </ModalRow>
        <ModalRow thin>
          <AmountInput
            disabled={!enable}
            loading={isSaving}
            maximum={maximum}
            mayBeEmpty
            onChange={setAmount}
            trackingLocation={TRACKING_LOCATION}
            value={amount}
          />
        </ModalRow>
        <ModalRow borderBottomWidth="0px" thin>
          <ModalBodyText color="black">{edit.subtitle}</ModalBodyText>
        </ModalRow>
        <ModalErrorLine errorToShow={error} showError={error !== null} />
      </ModalBody>
      <ModalButtonSection
        cancelProps={{
          onPress: cancelAction,
          tracking: {location: TRACKING_LOCATION, trigger: 'cancel'},
        }}
        submitProps={{
          disabled: enable && amount === '',
          label: copy.save,
          onPress: save,
          sends: true,
          submitting: isSaving,
          tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
        }}
      />
    </ModalSheet>
  );
}
