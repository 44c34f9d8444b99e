import { comparer } from 'mobx';
import { observer } from 'mobx-react';
import { type ComponentType, type Ref, type RefObject, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldError } from '../../ui/rows/FieldParts';
import { theme } from '../../ui/theme';
import { bindField } from '../bindField';
import { control, type ControlProps, type EngineServices } from '../contract';
import type { Draft, FormObject } from '../FormObject';
import { SuiteForm } from './Question';

export interface SuiteProps<Value> extends EngineServices {
  initialValue?: Partial<Value>;
  /** Takes the whole value, or nothing while something is missing. */
  onChange?: (value?: Value) => void;
  draft?: Ref<Draft>;
}

export const isMissing = (part: unknown) => part === undefined || part === '' || (Array.isArray(part) && !part.length);

/** Whether every part is there that is not optional. */
export const isWhole = <Value extends object>(value: Value, ...optional: (keyof Value)[]) =>
  Object.entries(value).every(([name, part]) => optional.includes(name as keyof Value) || !isMissing(part));

interface OutletProps {
  report: RefObject<((value: unknown) => void) | undefined>;
  onChange?: (value: unknown) => void;
}

/** Holds the suite's place in the form, so that the rows of the suite are not drawn again whenever their common value changes. */
function Outlet({ report, onChange }: OutletProps) {
  useLayoutEffect(() => {
    report.current = onChange;
  });
  return null;
}

/** Shows the error of the whole suite, because its rows do not show which of them is missing. */
const Fault = observer(({ form, id }: { form: FormObject; id: string }) => (
  <View style={styles.fault}>
    <FieldError messages={form.getFieldValue(id) ? undefined : form.getFieldError(id)} />
  </View>
));

/** Checks the suite only when the form is sent: until then it is normal that parts are missing. */
const whenSent = { validateTrigger: [] };

/**
 * Makes one control out of the rows of a whole application, which fill in one value together. The field has a value only while all parts
 * are there.
 */
export const suite = <Value extends object, Settings = object>(
  Rows: ComponentType<SuiteProps<Value> & Settings>,
  isEnough: (value: Partial<Value>) => boolean = isWhole,
) =>
  control<Settings & SuiteProps<Value> & Omit<ControlProps, 'initialValue' | 'onChange'>>(function Suite(props) {
    const { form, id, onChange, rules, label: _label, required: _required, placeholder: _placeholder, last: _last, ...view } = props;
    const first = props.initialValue && isEnough(props.initialValue) ? props.initialValue : undefined;
    const report = useRef<(value: unknown) => void>(undefined);
    const draft = useRef<Draft>(null);
    useLayoutEffect(() => void form.drafts.set(id, draft), [form, id]);
    return (
      <SuiteForm.Provider value={form}>
        {bindField(form, id, first, rules, whenSent)(<Outlet report={report} onChange={onChange as OutletProps['onChange']} />)}
        <Rows {...(view as any)} draft={draft} onChange={(value: unknown) => report.current!(value)} />
        <Fault form={form} id={id} />
      </SuiteForm.Provider>
    );
  });

/**
 * Keeps the parts of a suite's value. The returned function changes some of them, and reports the value when it is whole. Pass `given` for
 * parts that were looked up instead of entered by the user: they do not count as edits.
 */
export function useSuiteValue<Value extends object>(blank: Value, props: SuiteProps<Value>, ...optional: (keyof Value)[]) {
  const value = useRef({ ...blank, ...props.initialValue });
  const first = useRef(value.current);
  const isEdited = () => !comparer.structural(value.current, first.current);
  useImperativeHandle(props.draft, () => ({ values: () => value.current, isEdited }), []);
  return (change: Partial<Value>, given = false) => {
    value.current = { ...value.current, ...change };
    if (given) first.current = { ...first.current, ...change };
    props.onChange?.(isWhole(value.current, ...optional) ? value.current : undefined);
  };
}

const styles = StyleSheet.create({ fault: { marginLeft: theme.h_spacing_lg } });
