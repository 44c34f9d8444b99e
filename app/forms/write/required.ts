import type { FormItem } from '../DynamicForm';
import type { FormObject, FormValues } from '../FormObject';
import { isFilled } from '../record/storedValues';
import { getRules, type Rule } from '../rules';
import { formSuiteList } from '../template/ComponentName';
import { getComponentInfo } from '../template/componentsInfo';

const [{ message }] = getRules(['required']);

export const isSuite = ({ componentName }: FormItem) => formSuiteList.includes(componentName);

export const isMissing = (item: FormItem, values: FormValues) => !!item.props.required && !isFilled(item, values);

/** A template only marks what has to be filled in. From here on the row also says so. */
export function withRequiredRule(item: FormItem): FormItem {
  const { id, required, rules = [] } = item.props;
  if (!required || isSuite(item)) return item;
  const rule: Rule = Array.isArray(id)
    ? { required, message }
    : { message, validator: (_, value, report) => (isMissing(item, { [id]: value }) ? report(message) : report()) };
  return { ...item, props: { ...item.props, rules: [rule, ...rules] } };
}

export function faultOfSuite({ componentName }: FormItem) {
  return `${getComponentInfo(componentName).name.replace('套件', '')}没有填写完整`;
}

/** What keeps an item from being handed in, if anything does. Its rules have been checked before. */
export function faultOf(item: FormItem, form: FormObject): string | undefined {
  const values = form.getFieldsValue();
  const ids = [item.props.id].flat();
  const labels = [item.props.label].flat();
  if (isMissing(item, values)) {
    if (isSuite(item)) return faultOfSuite(item);
    const place = ids.length > 1 ? ids.findIndex((id) => !values[id]) : 0;
    return `请填写${labels[place] ?? ''}`;
  }
  const wrong = ids.findIndex((id) => form.getFieldError(id));
  return wrong < 0 ? undefined : `${labels[wrong] ?? ''}：${form.getFieldError(ids[wrong])}`;
}
