import { autorun } from 'mobx';
import { useEffect } from 'react';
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
  formula.map((token) => (typeof token === 'object' ? `(${toText(form.getFieldValue(token.id)) || 0})` : token)).join('');

const Result = ({ label, value }: { label?: string; value?: number | string }) => <PickRow label={label} text={toText(value)} />;

/** A number that follows other fields of its form. */
export const VkCalculate = control<VkCalculateProps>(function VkCalculate({ form, id, label, last, initialValue, formula = [] }) {
  const recipe = JSON.stringify(formula);
  useEffect(() => {
    const tokens: FormulaToken[] = JSON.parse(recipe);
    return autorun(() => {
      const result = calculate(expressionOf(tokens, form));
      if (result !== undefined) form.setFieldsValue({ [id]: result });
    });
  }, [form, id, recipe]);
  return <FieldRow last={last}>{bindField(form, id, initialValue || 0)(<Result label={label} />)}</FieldRow>;
});
