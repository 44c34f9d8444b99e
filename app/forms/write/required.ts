import type { FormItem } from '../DynamicForm';
import type { FormObject, FormValues } from '../FormObject';
import { recordOf } from '../record/shapes';
import { isFilled } from '../record/storedValues';
import { getRules, type Rule } from '../rules';
import { isMissing as isMissingPart } from '../suites/suite';
import { formSuiteList } from '../template/ComponentName';
import { getComponentInfo, getComponentSettings } from '../template/componentsInfo';
import type { TemplateItem } from '../template/settings';

const [{ message }] = getRules(['required']);

export const isSuite = ({ componentName }: FormItem) => formSuiteList.includes(componentName);

const isMissing = (item: FormItem, values: FormValues) => !!item.props.required && !isFilled(item, values);

/** Templates only mark required rows with a star. This adds the rule that checks them. */
export function withRequiredRule(item: FormItem, form: FormObject): FormItem {
  const { id, required, rules = [] } = item.props;
  if (!required) return item;
  const fault = () => (isSuite(item) ? faultOfSuite(item, form) : message);
  const rule: Rule = Array.isArray(id)
    ? { required, message }
    : { validator: (_, value, report) => (isMissing(item, { [id]: value }) ? report(fault()) : report()) };
  return { ...item, props: { ...item.props, rules: [rule, ...rules] } };
}

/** The label of the first empty row in an application. */
function missingRow(rows: TemplateItem[] = [], draft: Record<string, any>): string | undefined {
  for (const { props } of rows) {
    const { alias, label, children } = props;
    const part = draft[alias];
    if (isMissingPart(part) || recordOf(part).province === '') return label;
    const missing: (string | undefined)[] = children ? part.map((entry: object) => missingRow(children, entry)) : [];
    const place = missing.findIndex(Boolean);
    if (place >= 0) return missing.length > 1 ? `${label}${place + 1}的${missing[place]}` : missing[place];
  }
}

function faultOfSuite({ componentName, props: { id } }: FormItem, form: FormObject) {
  const { children } = getComponentSettings(componentName);
  const row = missingRow(children, form.drafts.get(String(id))?.current?.values() ?? {});
  return `${getComponentInfo(componentName).name.replace('套件', '')}缺少${row}`;
}

/** Says what is wrong with the first row that its rules have refused. */
export function faultIn(items: FormItem[], form: FormObject) {
  const id = form.firstWrong!;
  const [fault] = form.getFieldError(id)!;
  const item = items.find(({ props }) => [props.id].flat().includes(id))!;
  if (isSuite(item)) return fault;
  const label = [item.props.label].flat()[[item.props.id].flat().indexOf(id)] ?? '';
  return isMissing(item, form.getFieldsValue()) ? `请填写${label}` : `${label}：${fault}`;
}
