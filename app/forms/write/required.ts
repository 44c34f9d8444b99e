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

export const isMissing = (item: FormItem, values: FormValues) => !!item.props.required && !isFilled(item, values);

/** Templates only mark required rows with a star. This adds the rule that checks them. */
export function withRequiredRule(item: FormItem): FormItem {
  const { id, required, rules = [] } = item.props;
  if (!required || isSuite(item)) return item;
  const rule: Rule = Array.isArray(id)
    ? { required, message }
    : { message, validator: (_, value, report) => (isMissing(item, { [id]: value }) ? report(message) : report()) };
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

export function faultOfSuite({ componentName, props: { id } }: FormItem, form?: FormObject) {
  const { children } = getComponentSettings(componentName);
  const row = missingRow(children, form?.drafts.get(String(id))?.current?.values() ?? {});
  return `${getComponentInfo(componentName).name.replace('套件', '')}缺少${row}`;
}

/** What keeps an item from being handed in, if anything does. Its rules have been checked before. */
export function faultOf(item: FormItem, form: FormObject): string | undefined {
  const values = form.getFieldsValue();
  const ids = [item.props.id].flat();
  const labels = [item.props.label].flat();
  if (isMissing(item, values)) {
    if (isSuite(item)) return faultOfSuite(item, form);
    const place = ids.length > 1 ? ids.findIndex((id) => !values[id]) : 0;
    return `请填写${labels[place] ?? ''}`;
  }
  const wrong = ids.findIndex((id) => form.getFieldError(id));
  return wrong < 0 ? undefined : `${labels[wrong] ?? ''}：${form.getFieldError(ids[wrong])}`;
}
