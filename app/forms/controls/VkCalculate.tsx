import { autorun } from 'mobx';
import { useEffect } from 'react';
import { plainNumber } from '../../services/utils/plainText';
import { calculate } from '../arithmetic';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import type { FormObject } from '../FormObject';
import { FieldRow, PickRow, toText } from '../rows';

/** A field of the form, or a piece of the expression as it stands. */
type FormulaToken = { id: string } | string | number;

interface VkCalculateProps extends ControlProps<number | string> {
  formula?: FormulaToken[];
}

const expressionOf = (formula: FormulaToken[], form: FormObject) =>
  formula.map((token) => (typeof token === 'object' ? `(${plainNumber(toText(form.getFieldValue(token.id))) || 0})` : token)).join('');

const Result = ({ label, value }: { label?: string; value?: number | string }) => <PickRow label={label} text={toText(value)} />;

/** A number that follows other fields of its form. */
export const VkCalculate = control<VkCalculateProps>(function VkCalculate({ form, id, label, last, initialValue, formula = [] }) {
  const recipe = JSON.stringify(formula);
  useEffect(() => {
    const tokens: FormulaToken[] = JSON.parse(recipe);
    if (!tokens.length) return;
    // An old result would belong to other values than those that stand in the form.
    return autorun(() => form.setFieldsValue({ [id]: calculate(expressionOf(tokens, form)) ?? '' }));
  }, [form, id, recipe]);
  return <FieldRow last={last}>{bindField(form, id, initialValue || 0)(<Result label={label} />)}</FieldRow>;
});
