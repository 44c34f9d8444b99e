import { Provider } from '@ant-design/react-native';
import { render } from '@testing-library/react';
import { createRef } from 'react';
import { connectSandbox } from '../../../sandbox/inProcess';
import { DynamicForm, type FormItem } from '../DynamicForm';
import type { FormObject } from '../FormObject';
import { formSuiteList, TemplateFormatter } from '../template';
import { isFilled, storedValues } from './storedValues';

test('a form that is opened again and left as it is stores what it stored before', () => {
  const { approvals } = connectSandbox().world.school;
  const { body, formBody } = approvals.find(({ templateId }) => templateId === 'form-activity')!;
  const controls = formBody.filter(({ componentName }) => !formSuiteList.includes(componentName));
  const items = TemplateFormatter.formatData(controls, '', '', '王静', 'u0001', '', undefined, [], body) as FormItem[];
  const form = createRef<FormObject>();
  render(
    <Provider>
      <DynamicForm ref={form} items={items} />
    </Provider>,
  );
  const values = form.current!.getFieldsValue();
  expect(storedValues(items, values)).toEqual(body.slice(0, items.length));
  expect(items.filter((item) => !isFilled(item, values))).toEqual([]);
});
