import {activateModal} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {ModalName} from '#/constants/modalNames';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {productInteractionHasTypeSelector} from '#/selectors/productInteractions';
import {useAppDispatch, useAppSelector} from './store';

interface AutoPayModalOptions {
  isAutoPayEnabled?: boolean;
  /** Where the member came from, for the reports. */
  entryPoint: string;
  skipIntro?: boolean;
}

const hasCompletedIntroSelector = productInteractionHasTypeSelector(
  productInteractionNames.AUTOPAY_INTRO,
  productInteractionTypes.COMPLETED,
);

/** Opens the AutoPay settings, or first their introduction for members to whom AutoPay is new. */
export function useAutoPayModal({entryPoint, isAutoPayEnabled, skipIntro = false}: AutoPayModalOptions) {
  const dispatch = useAppDispatch();
  const hasCompletedIntro = useAppSelector(hasCompletedIntroSelector);
  const openAutoPayModal = () => {
    analyticsEvents.ON_PRESS.record({entryPoint, location: entryPoint, trigger: 'autopay'});
    const knowsAutoPay = isAutoPayEnabled || hasCompletedIntro || skipIntro;
    dispatch(
      activateModal({
        data: {entryPoint},
        isDismissible: true,
        modalName: knowsAutoPay ? ModalName.autopayEdit : ModalName.autopayIntro,
      }),
    );
  };
  return {openAutoPayModal};
}
