import { observer } from 'mobx-react';
import { cloneElement, type ReactElement, useLayoutEffect } from 'react';
import type { Binding, FormObject } from './FormObject';
import { getRules, type RuleList } from './rules';

export type FieldOptions = Pick<Binding, 'validateTrigger'>;

interface BoundFieldProps {
  form: FormObject;
  id: string;
  binding: Binding;
  children: ReactElement<any>;
}

/** Connects an input with its field: the input shows the field's value, and the field takes what is entered. */
const BoundField = observer(function BoundField({ form, id, binding, children }: BoundFieldProps) {
  useLayoutEffect(() => form.bindField(id, binding), [form, id, binding]);
  useLayoutEffect(() => () => form.releaseField(id), [form, id]);

  const onChange = (value: unknown) => {
    children.props.onChange?.(value);
    // An input may report while it is mounted, before the effect above has run.
    if (!form.isBound(id)) form.bindField(id, binding);
    form.enter(id, value);
  };
  // Reading the error here draws the row again whenever it changes, also if the row does not observe it.
  form.getFieldError(id);
  return cloneElement(children, { value: form.isBound(id) ? form.getFieldValue(id) : binding.initialValue, onChange });
});

/** Binds a field of the form. Returns a function that takes the input element of this field. */
export function bindField(form: FormObject, id: string, initialValue?: unknown, rules?: RuleList, options?: FieldOptions) {
  const binding = { initialValue, rules: getRules(rules), ...options };
  return (input: ReactElement<any>) => (
    <BoundField key={input.key} form={form} id={id} binding={binding}>
      {input}
    </BoundField>
  );
}
