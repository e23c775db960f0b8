import {copy} from '#/copy/copy';
import {ModalButtonSection} from '#/view/components/sheetParts/ModalLayout';
import {useBackButton} from '#/view/hooks/useBackButton';

/** What the frame of the form gives to the steps that ask something. */
export interface StepProps {
  /** What the step asks for is there. */
  fieldValid: boolean;
  /** The member has been to the summary, and returns there. */
  formValid: boolean;
  onCancel: () => void;
  onSubmit: () => void;
  tracking: {entryPoint?: string | null; location: string; [property: string]: unknown};
}

interface StepButtonsProps extends Omit<StepProps, 'onCancel'> {
  /** Leads a step back, or to the summary as it was. */
  onBack?: () => void;
  testID: string;
}

/** The back key does what the button for back does. */
export function StepButtons({fieldValid, formValid, onBack, onSubmit, testID, tracking}: StepButtonsProps) {
  useBackButton(() => {
    onBack?.();
    return Boolean(onBack);
  });
  return (
    <ModalButtonSection
      cancelProps={
        onBack ? {label: copy.back, onPress: onBack, tracking: {...tracking, trigger: 'cancel'}} : undefined
      }
      submitProps={{
        disabled: !fieldValid,
        label: formValid ? copy.save : copy.next,
        onPress: onSubmit,
        testID,
        sends: false,
        tracking: {...tracking, trigger: 'submit'},
      }}
    />
  );
}
