import { useRef, type ComponentType } from 'react';
import { bindField } from '../bindField';
import { control, type ControlProps, type EngineServices } from '../contract';

export interface SuiteProps<Value> extends EngineServices {
  initialValue?: Partial<Value>;
  /** Takes the whole value, or nothing while something is missing. */
  onChange?: (value?: Value) => void;
}

/**
 * Makes a control of the rows of a whole application, which fill in one value together. The field has no value before
 * they report one, unless the host hands in a whole record.
 */
export const suite = <Value, Settings = object>(View: ComponentType<SuiteProps<Value> & Settings>, isGiven = false) =>
  control<Settings & SuiteProps<Value> & Omit<ControlProps, 'initialValue' | 'onChange'>>(function Suite(props) {
    const { form, id, rules: _rules, label: _label, required: _required, placeholder: _placeholder, last: _last, ...view } = props;
    return bindField(form, id, isGiven ? props.initialValue : undefined)(<View {...(view as any)} />);
  });

const isMissing = (part: unknown) => part === undefined || part === '' || (Array.isArray(part) && !part.length);

/** Whether every part is there that is not optional. */
export const isWhole = <Value extends object>(value: Value, ...optional: (keyof Value)[]) =>
  Object.entries(value).every(([name, part]) => optional.includes(name as keyof Value) || !isMissing(part));

/** Keeps the parts of a suite's value. What comes back changes some of them and reports the whole. */
export function useSuiteValue<Value extends object>(blank: Value, props: SuiteProps<Value>, ...optional: (keyof Value)[]) {
  const value = useRef({ ...blank, ...props.initialValue });
  return (change: Partial<Value>) => {
    value.current = { ...value.current, ...change };
    props.onChange?.(isWhole(value.current, ...optional) ? value.current : undefined);
  };
}
