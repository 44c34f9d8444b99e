import { act, fireEvent, render, screen } from '@testing-library/react';
import { Component, createRef, useLayoutEffect } from 'react';
import { DeviceEventEmitter, Text, TextInput } from 'react-native';
import DynamicForm, { Input, NumberInput } from '.';
import type { FormObject } from './FormObject';

const type = (label: string, text: string) => fireEvent.change(screen.getByLabelText(label), { target: { value: text } });
const shown = (label: string) => screen.getByLabelText<HTMLInputElement>(label).value;

test('a change is told to the host and to other controls before the field is checked', () => {
  const form = createRef<FormObject>();
  const heard: unknown[] = [];
  const listener = DeviceEventEmitter.addListener('VkDynamicFormValueChanged', ({ values }) => heard.push(['event', values]));
  render(
    <DynamicForm ref={form} onChange={(id, value) => heard.push([id, value, form.current!.getFieldValue(id)])}>
      <NumberInput id="age" label="年龄" />
      <Input id="name" label="姓名" initialValue={5} onChange={(text) => heard.push(['own', text, form.current!.getFieldValue('name')])} />
    </DynamicForm>,
  );
  type('年龄', '1.5');
  type('姓名', '王静');
  listener.remove();

  expect(heard).toEqual([
    ['age', '1.5', ''],
    ['event', { age: '1.5', name: '5' }],
    ['own', '王静', '5'],
  ]);
  expect(form.current!.getFieldsValue()).toEqual({ age: '1.5', name: '王静' });
  screen.getByText('该字段不是合法的数字');
  type('年龄', '15');
  expect(screen.queryByText('该字段不是合法的数字')).toBeNull();
});

test('only what somebody has changed counts as changed, whatever arrives or is worked out meanwhile', () => {
  const form = createRef<FormObject>();
  render(
    <DynamicForm ref={form}>
      <Input id="name" label="姓名" />
      <Input id="address" label="住址" />
      <NumberInput id="age" label="年龄" />
    </DynamicForm>,
  );
  const { hasChanges } = form.current!;
  act(() => form.current!.setFieldsInitialValue({ name: '王静', address: '花园路1号' }));
  act(() => form.current!.setFieldsValue({ age: 15 }));
  type('姓名', '');
  type('姓名', '王静');
  expect(hasChanges()).toBe(false);
  type('住址', '');
  expect([hasChanges(), form.current!.getChangedValues()]).toEqual([true, { address: '' }]);
});

/** A row as screens bring their own. The form binds it to a field. */
class Password extends Component<{ id: string; [prop: string]: any }> {
  static custom = true;

  render() {
    const { form, id, value = '', onChange } = this.props;
    return (
      <>
        <TextInput aria-label={id} value={value} onChangeText={onChange} />
        <Text>{form.getFieldError(id)}</Text>
      </>
    );
  }
}

test('custom fields can wait with their errors until the screen asks', () => {
  const form = createRef<FormObject>();
  const done = jest.fn();
  const sameAsFirst = (_: unknown, value: string, report: (fault?: string) => void) =>
    value === form.current!.getFieldValue('password') ? report() : report('两次输入的密码不一致');
  render(
    <DynamicForm ref={form} options={{ validateTrigger: [] }}>
      <Password
        id="password"
        rules={[
          { pattern: /^\w{8,}$/, message: '该密码不符合格式要求' },
          { required: true, message: '密码不能为空' },
        ]}
      />
      <Password id="confirm" rules={[{ required: true, message: '请确认密码' }, { validator: sameAsFirst }]} />
    </DynamicForm>,
  );
  type('password', 'short');
  expect(screen.queryByText('该密码不符合格式要求')).toBeNull();

  act(() => form.current!.validateFields(['password'], done));
  expect(done).toHaveBeenLastCalledWith({ password: ['该密码不符合格式要求'] }, { password: 'short' });
  type('password', 'Teacher123');
  type('confirm', 'Teacher12');
  act(() => form.current!.validateFields(done));
  expect(done).toHaveBeenLastCalledWith({ confirm: ['两次输入的密码不一致'] }, { password: 'Teacher123', confirm: 'Teacher12' });
  screen.getByText('两次输入的密码不一致');
  type('confirm', 'Teacher123');
  act(() => form.current!.validateFields(done));
  expect(done).toHaveBeenLastCalledWith(undefined, { password: 'Teacher123', confirm: 'Teacher123' });
});

test('the promise of a check gives the values only when all of them pass', async () => {
  const form = createRef<FormObject>();
  render(
    <DynamicForm ref={form}>
      <Input id="name" label="姓名" rules={['required']} />
    </DynamicForm>,
  );
  const check = () => act(() => form.current!.validateFields());
  expect(await check()).toBeUndefined();
  act(() => form.current!.setFieldsValue({ name: '王静' }));
  expect(await check()).toEqual({ name: '王静' });
});

test('a record that arrives later fills what nobody has typed into, and stays when the screen is drawn again', () => {
  const form = createRef<FormObject>();
  const page = (rules?: ['required']) => (
    <DynamicForm ref={form}>
      <Input id="name" label="姓名" rules={rules} />
      <Password id="note" rules={rules} />
      <Input id="school" label="学校" />
    </DynamicForm>
  );
  const { rerender } = render(page());
  type('学校', '一中');
  act(() => form.current!.setFieldsInitialValue({ name: '王静', note: '班长', school: '二中', unknown: 1 }));
  rerender(page(['required']));
  expect([shown('姓名'), shown('note'), shown('学校')]).toEqual(['王静', '班长', '一中']);

  act(() => form.current!.resetFields());
  expect(form.current!.getFieldsValue()).toEqual({ name: '王静', note: '班长', school: '二中' });
});

test('what was missing is not asked for any more once it arrives', async () => {
  const form = createRef<FormObject>();
  const page = (note?: string) => (
    <DynamicForm ref={form}>
      <Input id="name" label="姓名" rules={['required']} />
      <Password id="note" initialValue={note} rules={['required']} />
    </DynamicForm>
  );
  const { rerender } = render(page());
  await act(() => form.current!.validateFields());
  expect(screen.getAllByText('该字段是必填字段')).toHaveLength(2);
  act(() => form.current!.setFieldsInitialValue({ name: '王静' }));
  rerender(page('班长'));
  expect(screen.queryByText('该字段是必填字段')).toBeNull();
});

test('items are drawn by their names, and only what is shown has a value', () => {
  const form = createRef<FormObject>();
  const item = (componentName: string, id: string, props = {}) => ({ componentName, props: { id, label: id, ...props } });
  const { rerender } = render(
    <DynamicForm ref={form} items={[item('Group', 'g'), item('constructor', 'c'), item('Input', 'a'), item('Input', 'b')]} />,
  );
  type('a', '1');
  type('b', '2');
  rerender(<DynamicForm ref={form} items={[item('Input', 'new'), item('Input', 'a')]} />);
  expect(form.current!.getFieldsValue()).toEqual({ new: '', a: '1' });
  rerender(<DynamicForm ref={form} items={[item('Input', 'a'), item('Input', 'b')]} />);
  expect([shown('a'), shown('b')]).toEqual(['1', '']);
});

test('a field may report a value while it is mounted', () => {
  const form = createRef<FormObject>();
  function Chosen({ onChange }: { id: string; onChange?: (value: string) => void }) {
    useLayoutEffect(() => onChange!('七年级'), []); // eslint-disable-line react-hooks/exhaustive-deps
    return null;
  }
  Chosen.custom = true;
  render(
    <DynamicForm ref={form}>
      <>
        {null}
        <Chosen id="grade" />
      </>
    </DynamicForm>,
  );
  expect(form.current!.getFieldsValue()).toEqual({ grade: '七年级' });
});
