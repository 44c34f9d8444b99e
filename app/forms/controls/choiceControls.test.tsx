import { Provider } from '@ant-design/react-native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, createRef, type ReactElement, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import DynamicForm, { Input, Switch, VkDateRange, VkDropDown, VkMultiSelect, VkRating, VkSelect } from '..';
import type { FormObject } from '../FormObject';
import type { MultiSelectRef } from './VKMultiSelectView';

/** Stands for the kit's picker: a test picks a date by its row's label. */
const pickers: Record<string, (date: Date) => void> = {};
jest.mock('../rows/DateEntry', () => ({
  DateEntry: ({ label, onChange }: { label: string; onChange: (date: Date) => void }) => {
    pickers[label] = onChange;
    return null;
  },
}));

function show(...controls: ReactElement[]) {
  const form = createRef<FormObject>();
  render(
    <Provider>
      <DynamicForm ref={form}>{controls}</DynamicForm>
    </Provider>,
  );
  return form.current!;
}

const levels = [
  { label: '无', value: 0 },
  { label: '不限', value: '' },
  { label: '高级', value: 3 },
];

test.each([
  ['选项2', ['选项1', '选项2'], ['选项2'], '选项2'],
  [0, levels, [0], '无'],
  ['', levels, undefined, '请选择'],
  [7, levels, [7], '请选择'],
])('a choice that starts with %j', (initialValue, options, value, text) => {
  const form = show(<VkSelect key="1" id="level" placeholder="请选择" options={options} initialValue={initialValue} />);
  expect(form.getFieldValue('level')).toEqual(value);
  screen.getByText(text);
});

test('a choice starts afresh with the record that its host has loaded', () => {
  const page = (initialValue?: number) => (
    <DynamicForm>
      <VkSelect id="level" options={levels} initialValue={initialValue} />
    </DynamicForm>
  );
  const { rerender } = render(page());
  rerender(page(3));
  screen.getByText('高级');
});

test('a choice that appears while somebody types leaves them the keyboard, and opens at a tap', () => {
  const page = (hasLevel: boolean) => (
    <Provider>
      <DynamicForm>
        <Input id="name" label="姓名" />
        {hasLevel && <VkSelect id="level" label="等级" options={levels} />}
      </DynamicForm>
    </Provider>
  );
  const { rerender } = render(page(false));
  const name = screen.getByRole('textbox');
  act(() => name.focus());
  rerender(page(true));
  expect(document.activeElement).toBe(name);
  fireEvent.click(screen.getByText('等级'));
  expect(document.activeElement).not.toBe(name);
  screen.getByText('确定');
});

test.each([
  ['wheel', VkSelect],
  ['sheet', VkMultiSelect],
])('options that come after the tap open their %s; without any the row stays closed', async (_, Control) => {
  let answer: (options: typeof levels) => void;
  const Page = () => {
    const [options, setOptions] = useState<typeof levels>([]);
    const load = async () => setOptions(await new Promise<typeof levels>((resolve) => (answer = resolve)));
    return (
      <Provider>
        <DynamicForm>
          <Control id="level" label="等级" options={options} onNoOptions={load} />
        </DynamicForm>
      </Provider>
    );
  };
  render(<Page />);
  for (const found of [[], levels]) {
    expect(screen.queryByText('确定')).toBeNull();
    fireEvent.click(screen.getByText('等级'));
    await act(async () => answer(found));
  }
  screen.getByText('确定');
});

test('the sheet with several options takes the place of the keyboard', () => {
  show(<Input key="1" id="name" label="姓名" />, <VkMultiSelect key="2" id="levels" label="等级" options={levels} />);
  const name = screen.getByRole('textbox');
  act(() => name.focus());
  fireEvent.click(screen.getByText('等级'));
  expect(document.activeElement).not.toBe(name);
  screen.getByText('确定');
});

test('of several options each comes back as it was given', () => {
  const view = createRef<MultiSelectRef>();
  const form = show(
    <VkMultiSelect key="1" ref={view} id="levels" label="等级" options={levels} initialValue={[{ label: '高级', value: 3 }]} />,
  );
  fireEvent.click(screen.getByText('等级'));
  fireEvent.click(screen.getByRole('checkbox', { name: '无' }));
  expect(form.getFieldValue('levels')).toEqual([levels[2], levels[0]]);
  screen.getByText('高级、无');
  fireEvent.click(screen.getByRole('checkbox', { name: '高级' }));
  expect(form.getFieldValue('levels')).toEqual([levels[0]]);
  act(() => view.current!.clearSelected());
  expect(form.getFieldValue('levels')).toEqual([]);
});

test('switch, stars and drop-down hold a boolean, a number and a list', () => {
  const form = show(
    <Switch key="1" id="notify" label="接收通知" />,
    <VkRating key="2" id="service" allowHalf initialValue="2" />,
    <VkDropDown key="3" id="grades" multiple options={['一年级', '二年级']} initialValue={['二年级']} />,
  );
  expect(form.getFieldsValue()).toEqual({ notify: false, service: 2, grades: ['二年级'] });
  fireEvent.click(screen.getByRole('switch'));
  fireEvent.click(screen.getByLabelText('3.5星'));
  expect(form.getFieldsValue()).toEqual({ notify: true, service: 3.5, grades: ['二年级'] });
});

const ids = ['start', 'end', 'duration'] as [string, string, string];
const at = (day: number, hour = 0, minute = 0) => new Date(2026, 5, day, hour, minute);

test.each<[string, ComponentProps<typeof VkDateRange>['type'], ['始' | '终', Date][], string]>([
  ['only one end', 'date', [['始', at(1)]], ''],
  [
    'three days',
    'date',
    [
      ['始', at(1)],
      ['终', at(3)],
    ],
    '3天',
  ],
  [
    'one day, end first',
    'date',
    [
      ['终', at(1)],
      ['始', at(1)],
    ],
    '1天',
  ],
  [
    'start later on the same day',
    'date',
    [
      ['终', at(1, 9)],
      ['始', at(1, 10)],
    ],
    '',
  ],
  [
    'and the end picked again',
    'date',
    [
      ['终', at(1, 9)],
      ['始', at(1, 10)],
      ['终', at(1, 9)],
    ],
    '1天',
  ],
  [
    'end before start',
    'date',
    [
      ['始', at(3)],
      ['终', at(1)],
    ],
    '',
  ],
  [
    '45 minutes',
    'datetime',
    [
      ['始', at(1, 8)],
      ['终', at(1, 8, 45)],
    ],
    '45分',
  ],
  [
    'an hour and a half',
    'datetime',
    [
      ['终', at(1, 9, 30)],
      ['始', at(1, 8)],
    ],
    '1小时 30分',
  ],
  [
    'two hours',
    'datetime',
    [
      ['始', at(1, 8)],
      ['终', at(1, 10)],
    ],
    '2小时',
  ],
  [
    'no time',
    'datetime',
    [
      ['始', at(1, 8)],
      ['终', at(1, 8)],
    ],
    '0分',
  ],
  [
    'back in time',
    'datetime',
    [
      ['始', at(1, 8)],
      ['终', at(1, 7)],
    ],
    '',
  ],
])('how long a range is: %s', (_, type, picks, duration) => {
  const form = show(
    <VkDateRange key="1" id={ids} label={['始', '终']} type={type} calcDuration durationLabel="时长" rules={['required']} />,
  );
  for (const [end, date] of picks) act(() => pickers[end](date));
  expect(form.getFieldValue('duration')).toBe(duration);
  if (duration) screen.getByText(duration);
});

test('the other controls hear of a range before its new date is stored', () => {
  const heard: unknown[] = [];
  const listener = DeviceEventEmitter.addListener('VkDynamicFormValueChanged', ({ values }) => heard.push(values.start));
  const form = show(<VkDateRange key="1" id={ids} label={['始', '终']} initialValue={[at(1)]} />);
  act(() => pickers['始'](at(2)));
  listener.remove();
  expect(heard).toEqual([at(1)]);
  expect(form.getFieldsValue()).toEqual({ start: at(2), end: undefined, duration: '' });
});
