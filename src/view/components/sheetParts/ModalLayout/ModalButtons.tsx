import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {Pressable, type PressableProps} from '#/view/components/buttons/Pressable';
import {Spacing} from '#/view/components/layout/Spacing';

interface ModalButtonProps
  extends Pick<PressableProps, 'href' | 'onPress' | 'sends' | 'testID' | 'tracking'> {
  color?: PressableProps['color'];
  submitting?: boolean;
  /** Takes the label's place while submitting. */
  submittingText?: string;
}

export interface ModalSubmitButtonProps
  extends ModalButtonProps,
    Pick<PressableProps, 'disabled' | 'disabledColor' | 'fontSize'> {
  label: string;
  /**
   * Whether its press changes anything at the back-end. It then waits until the sheet can have been read, and a text
   * given here, such as a warning that has come up.
   */
  sends: boolean | string;
}

interface ModalCancelButtonProps extends ModalButtonProps {
  /** For a step that can't be taken back any more. */
  disabled?: boolean;
  label?: string;
}

interface ModalButtonSectionProps {
  submitProps?: ModalSubmitButtonProps;
  cancelProps?: ModalCancelButtonProps;
}

/** The foot of a sheet: the main button above the quiet one. */
export const ModalButtonSection = ({cancelProps, submitProps}: ModalButtonSectionProps) => (
  <View style={styles.section}>
    {submitProps && <ModalSubmitButton {...submitProps} />}
    {cancelProps && <ModalCancelButton {...cancelProps} />}
  </View>
);

/** A button that waits for its submission looks quieter than one that may not be pressed. */
export const ModalSubmitButton = ({
  color = 'black',
  disabled = false,
  disabledColor,
  fontSize = 'large',
  label,
  submitting = false,
  submittingText = label,
  ...props
}: ModalSubmitButtonProps) => (
  <Spacing bottom={1}>
    <Pressable
      {...props}
      color={color}
      disabled={disabled}
      disabledColor={disabled ? disabledColor : 'lightestGray'}
      fontSize={fontSize}
      isBusy={submitting}
      text={submitting ? submittingText : label}
    />
  </Spacing>
);

/** Stays usable during a submission, so that nobody is locked in. */
export const ModalCancelButton = ({
  color = 'lightestGray',
  label = copy.cta.cancel,
  submitting = false,
  submittingText = label,
  ...props
}: ModalCancelButtonProps) => (
  <Spacing bottom={1}>
    <Pressable
      {...props}
      color={color}
      disabledColor={color}
      fontSize="large"
      text={submitting ? submittingText : label}
    />
  </Spacing>
);

const styles = StyleSheet.create({
  section: {marginBottom: 16, marginHorizontal: 8, marginTop: 8},
});
