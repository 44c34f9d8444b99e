import { autorun, runInAction } from 'mobx';
import { useEffect } from 'react';
import { plainNumber } from '../../services/utils/plainText';
import { calculate } from '../arithmetic';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import type { FormObject, FormulaToken } from '../FormObject';
import { FieldRow, PickRow, toText } from '../rows';

interface VkCalculateProps extends ControlProps<number | string> {
  formula?: FormulaToken[];
}

const expressionOf = (formula: FormulaToken[], form: FormObject) =>
  formula.map((token) => (typeof token === 'object' ? `(${plainNumber(toText(form.getFieldValue(token.id))) || 0})` : token)).join('');

const fieldsOf = (formula: FormulaToken[] = []) => formula.flatMap((token) => (typeof token === 'object' ? token.id : []));

/** Whether a formula needs its own result, directly or through other formulas. */
function isCircular(id: string, { formulas }: FormObject) {
  const needed = new Set(fieldsOf(formulas.get(id)));
  for (const other of needed) for (const further of fieldsOf(formulas.get(other))) needed.add(further);
  return needed.has(id);
}

const Result = ({ label, value }: { label?: string; value?: number | string }) => <PickRow label={label} text={toText(value)} />;

/** A number that follows other fields of its form. */
export const VkCalculate = control<VkCalculateProps>(function VkCalculate({ form, id, label, last, initialValue, formula = [] }) {
  const recipe = JSON.stringify(formula);
  useEffect(() => {
    const tokens: FormulaToken[] = JSON.parse(recipe);
    if (!tokens.length) return;
    runInAction(() => form.formulas.set(id, tokens));
    // Calculates again with every change, so that the result always fits the values in the form.
    const stop = autorun(() => form.setFieldsValue({ [id]: isCircular(id, form) ? '' : (calculate(expressionOf(tokens, form)) ?? '') }));
    return () => {
      stop();
      runInAction(() => form.formulas.delete(id));
    };
  }, [form, id, recipe]);
  return <FieldRow last={last}>{bindField(form, id, initialValue || 0)(<Result label={label} />)}</FieldRow>;
});
