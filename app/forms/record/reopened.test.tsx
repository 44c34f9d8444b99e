import { Provider } from '@ant-design/react-native';
import { render } from '@testing-library/react';
import { createRef } from 'react';
import { connectSandbox } from '../../../sandbox/inProcess';
import { DynamicForm, type FormItem } from '../DynamicForm';
import type { FormObject } from '../FormObject';
import { ComponentName, formSuiteList, TemplateFormatter } from '../template';
import { isFilled, storedValues } from './storedValues';

/** True for entries that a reopened form fills in again. Of the suites, only a refund is. */
const isRestored = ({ componentName }: { componentName: string }) =>
  componentName === ComponentName.REFUND_APPROVE || !formSuiteList.includes(componentName);

test.each(['form-activity', 'form-refund'])('%s is opened again, and stores what it stored before', (template) => {
  const { approvals } = connectSandbox().world.school;
  const { body, formBody } = approvals.find(({ templateId }) => templateId === template)!;
  const before = body.filter(isRestored);
  const refund = before.find(({ componentName }) => componentName === ComponentName.REFUND_APPROVE)?.value;
  const [{ name, userId }] = refund?.refundSubmitter ?? [{ name: '孙浩', userId: 'u0012' }];
  const items = TemplateFormatter.formatData(
    formBody.filter(isRestored),
    '',
    '',
    name,
    userId,
    '',
    refund && { ...refund, reason: '', refundSubmitter: '' },
    [],
    before,
  ) as FormItem[];
  const form = createRef<FormObject>();
  render(
    <Provider>
      <DynamicForm ref={form} items={items} />
    </Provider>,
  );
  const values = form.current!.getFieldsValue();
  expect(storedValues(items, values)).toEqual(before);
  expect(items.filter((item) => !isFilled(item, values))).toEqual([]);
});
