import type {ComponentProps} from 'react';
import {Field} from '#/view/components/fields/Form/Field';
import {FramedInput} from '#/view/components/fields/Form/FramedInput';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';

interface SettingsFieldProps extends Omit<ComponentProps<typeof FramedInput>, 'field' | 'form'> {
  name: string;
  label: string;
  /** Turns what was entered into the value to keep. */
  parse?: (entered: unknown) => unknown;
  /** What the reports call the field. */
  trigger?: string;
}

/** A text field of a sheet that changes personal data. What is wrong with it stands below it. */
export const SettingsField = ({name, trigger = name, ...props}: SettingsFieldProps) => (
  <PIIWrapper exclude={props.type === 'password'}>
    <Field
      onBlurTracking={{location: 'settings', trigger}}
      onFocusTracking={{location: 'settings', trigger}}
      {...props}
      component={FramedInput}
      name={name}
    />
  </PIIWrapper>
);
