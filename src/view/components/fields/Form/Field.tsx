import type {ComponentType} from 'react';
import {Platform} from 'react-native';
import {useFormContext} from './FormContext';
import type {FieldComponentProps} from './types';

interface FieldOptions<Props> {
  name: string;
  /** What draws the field. */
  component: ComponentType<Props>;
  /** Turns what the member entered into the value to keep. */
  parse?(entered: unknown, previous: unknown): unknown;
  /** Turns the value kept into what the input shows. */
  format?(value: unknown): unknown;
}

type FieldProps<Props> = FieldOptions<Props> & Omit<Props, keyof FieldOptions<Props> | 'field' | 'form'>;

/** Binds a component to one value of the form around it. */
export function Field<Props extends object>({component, format, name, parse, ...props}: FieldProps<Props>) {
  const form = useFormContext();
  const value = form.values[name];
  const field: FieldComponentProps['field'] = {
    name,
    onBlur: () => form.setFieldTouched(name),
    onChange: valueOrEvent => {
      const entered = enteredValueOf(valueOrEvent);
      return form.setFieldValue(name, parse && entered != null ? parse(entered, value) : entered);
    },
    value: format ? format(value) : value,
  };
  const Component = component as ComponentType<object>;
  return <Component {...props} field={field} form={form} />;
}

export default Field;

interface InputEvent {
  target?: {value?: unknown};
  nativeEvent?: {text?: unknown};
}

function enteredValueOf(valueOrEvent: unknown): unknown {
  const isEvent =
    typeof valueOrEvent === 'object' &&
    valueOrEvent !== null &&
    ('target' in valueOrEvent || 'nativeEvent' in valueOrEvent);
  if (!isEvent) return valueOrEvent;
  const {nativeEvent, target} = valueOrEvent as InputEvent;
  return Platform.OS === 'web' ? target?.value : nativeEvent?.text;
}
