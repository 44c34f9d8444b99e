import { fireEvent, render, screen } from '@testing-library/react';
import { createRef, type ReactElement } from 'react';
import DynamicForm, { Input, NumberInput, Textarea, VkAmount, VkDescription, VkMultiInput } from '..';
import type { FormObject } from '../FormObject';

jest.mock('../../ui/dialogs/ModalAlert', () => ({ ModalAlert: ({ onPress }: { onPress: () => void }) => onPress() }));

function show(control: ReactElement<any>) {
  const form = createRef<FormObject>();
  render(<DynamicForm ref={form}>{control}</DynamicForm>);
  return () => form.current!.getFieldValue(control.props.id);
}

const type = (label: string, text: string) => fireEvent.change(screen.getByLabelText(label), { target: { value: text } });

test('a number stands before its unit, which is no part of it', () => {
  const value = show(<NumberInput id="people" label="人数" unit="人" />);
  type('人数', '12');
  screen.getByText('人');
  expect(value()).toBe('12');
});

test('a pasted name loses the blanks around it, and blanks alone are no name', () => {
  const name = show(<Input id="name" label="姓名" rules={[{ required: true, message: '姓名不能为空' }]} />);
  type('姓名', ' 陈思雨 ');
  expect(name()).toBe('陈思雨');
  expect(screen.getByLabelText<HTMLInputElement>('姓名').value).toBe(' 陈思雨 ');
  type('姓名', '  ');
  screen.getByText('姓名不能为空');
});

test('a row of digits brings the keyboard for them', () => {
  show(<Input id="score" label="分数" keyboardType="numeric" />);
  expect(screen.getByLabelText('分数').getAttribute('inputmode')).toBe('numeric');
});

test('a text area counts what it holds', () => {
  show(<Textarea id="reason" label="原因" count={30} initialValue="去医院看病" />);
  screen.getByText('5 / 30');
  type('原因', '');
  screen.getByText('0 / 30');
});

test('what was stored is never cut to the limit for new texts', () => {
  show(<Input id="school" label="学校" maxLength={4} initialValue="育才实验小学" />);
  const limit = () => screen.getByLabelText('学校').getAttribute('maxlength');
  expect(limit()).toBe('6');
  type('学校', '育才');
  expect(limit()).toBe('4');
});

test.each([
  ['1205.5', '壹仟贰佰零伍元伍角'],
  ['1234567890123456', '壹仟贰佰叁拾肆万伍仟陆佰柒拾捌亿玖仟零壹拾贰万叁仟肆佰伍拾陆元整'],
  ['12345678901234567', '大写转换最多支持16位数的金额!'],
])('an amount of %s reads %s', (amount, capitals) => {
  const value = show(<VkAmount id="amount" label="金额" />);
  type('金额', amount);
  screen.getByText(capitals);
  expect(value()).toBe(amount);
});

test.each([
  ['1e', '该字段不是合法的金额'],
  ['1,5', '该字段不是合法的金额'],
  ['1.005', '最多可输入两位小数'],
])('an amount of "%s" is refused', (text, message) => {
  show(<VkAmount id="amount" label="金额" initialValue={5} />);
  type('金额', text);
  screen.getByText(message);
});

test('pasted numbers stay on the screen as they were written, and the form reads them', () => {
  const row = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
  const amount = show(<VkAmount id="amount" label="金额" />);
  const phone = show(<Input id="phone" label="电话" keyboardType="phone-pad" rules={['mobilePhone']} />);
  type('金额', '1,500');
  type('电话', '+86 139-0013-9133');
  expect([amount(), phone()]).toEqual(['1500', '13900139133']);
  expect([row('金额').value, row('电话').value]).toEqual(['1,500', '+86 139-0013-9133']);
  screen.getByText('壹仟伍佰元整');
  expect(screen.queryByText(/该字段/)).toBeNull();
});

test.each([
  [{ hiddenInForm: true, url: 'www.example.com' }, '月底前交单 www.example.com'],
  [{ hiddenInForm: true, url: '' }, '月底前交单'],
  [{ hiddenInForm: false }, ''],
])('a description %j is stored as it is shown', (props, text) => {
  const value = show(<VkDescription id="note" description="月底前交单" {...props} />);
  expect(value()).toBe(text);
  expect(!!screen.queryByText(/月底/)).toBe(!!text);
});

test('further phone numbers have a value while none of them is wrong', () => {
  const value = show(<VkMultiInput id="phones" label="备用电话" maxLine={3} initialValue={[{ name: '', phone: '19712345678' }]} />);
  fireEvent.click(screen.getByText('添加号码'));
  fireEvent.click(screen.getByText('添加号码'));
  expect(screen.queryByText('添加号码')).toBeNull();
  type('备用电话3', '0755-123');
  expect(value()).toBeUndefined();
  screen.getByText('请输入正确的手机号码');
  type('备用电话3', '0755-1234567');
  expect(value()).toEqual([
    { name: '备用电话1', phone: '19712345678' },
    { name: '备用电话2', phone: '0755-1234567' },
  ]);

  type('备用电话2', '138');
  fireEvent.click(screen.getAllByLabelText('删除')[0]);
  expect(value()).toBeUndefined();
  expect(screen.getByLabelText<HTMLInputElement>('备用电话1').value).toBe('138');
  type('备用电话1', '138 0013 8000');
  expect(value()).toEqual([
    { name: '备用电话1', phone: '13800138000' },
    { name: '备用电话2', phone: '0755-1234567' },
  ]);
});

test('a number that came with the record stays, also where nobody could type it', () => {
  const phones = ['13800138000', '+8613900139000', '+1 415 555 0100'].map((phone) => ({ name: '', phone }));
  const value = show(<VkMultiInput id="phones" label="备用电话" initialValue={phones} />);
  screen.getByText('请输入正确的手机号码');
  fireEvent.click(screen.getAllByLabelText('删除')[0]);
  expect(value().map(({ phone }: { phone: string }) => phone)).toEqual(['+8613900139000', '+1 415 555 0100']);
});
