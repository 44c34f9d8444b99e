import { Provider } from '@ant-design/react-native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef, type ReactElement } from 'react';
import { notice } from '../../services/notices/notice';
import DynamicForm, { Entry, Leave, Recommendation, RefundApprove, Resignation, Travel } from '..';
import type { EngineServices } from '../contract';
import type { FormObject } from '../FormObject';

/** Plain inputs stand for the kit's wheels: what is typed is what was picked. */
const drawn: string[] = [];
jest.mock('../rows/DateEntry', () => ({
  DateEntry({ label, onChange }: any) {
    drawn.push(label);
    return require('react').createElement('input', {
      'aria-label': label,
      onChange: ({ target }: any) => onChange(new Date(target.value)),
    });
  },
}));
jest.mock('@ant-design/react-native', () => ({
  ...jest.requireActual('@ant-design/react-native'),
  Picker: ({ onChange }: any) =>
    require('react').createElement('input', { title: 'wheel', onChange: ({ target }: any) => onChange(JSON.parse(target.value)) }),
}));

const said = jest.mocked(notice.text);

const enter = (input: Element, value: string) => fireEvent.change(input, { target: { value } });

const pick = (label: string, date: string, place = 0) =>
  enter(screen.getAllByLabelText(label)[place], date.includes('T') ? date : `${date}T00:00`);

function choose(label: string, values: unknown[], place = 0) {
  const row = screen.getAllByText(label)[place];
  fireEvent.click(row);
  let around: Element = row;
  while (!around.querySelector('[title=wheel]')) around = around.parentElement!;
  enter(around.querySelector('[title=wheel]')!, JSON.stringify(values));
}

/** Replies come when the test lets them. */
function service<Reply>() {
  const asked: any[][] = [];
  const answers: ((reply: Reply) => void)[] = [];
  return {
    asked,
    ask: (...question: unknown[]) => new Promise<Reply>((resolve) => void (asked.push(question), answers.push(resolve))),
    answer: (question: number, reply: Reply) => act(async () => answers[question](reply)),
  };
}

function show(suite: ReactElement, services: EngineServices = {}) {
  const form = createRef<FormObject>();
  const { unmount } = render(
    <Provider>
      <DynamicForm ref={form} {...services}>
        {suite}
      </DynamicForm>
    </Provider>,
  );
  return { value: () => form.current!.getFieldValue('suite'), hasChanges: () => form.current!.hasChanges(), unmount };
}

const wang = { userId: 'u1', name: '王静' };
const li = { userId: 'u2', name: '李明' };
const [ANNUAL, PERSONAL, SICK] = [0, 1, 2];

test('whole days that turn into hours count to the end of the last one, and each change of type asks again', async () => {
  const { ask, asked, answer } = service<number>();
  const { value } = show(<Leave id="suite" />, { getTimeDuration: ask });
  choose('请假类型', [ANNUAL]);
  pick('开始时间', '2026-06-01');
  pick('结束时间', '2026-06-02');
  await answer(0, 2);
  choose('请假类型', [SICK]);
  expect(asked[1]).toEqual([new Date(2026, 5, 1).toISOString(), new Date(2026, 5, 2, 23, 59).toISOString(), 0]);
  choose('请假类型', [ANNUAL]);
  expect([value(), screen.queryByText('2天')]).toEqual([undefined, null]);
  await answer(1, 16);
  await answer(2, 2);
  expect(value()).toMatchObject({ type: ANNUAL, duration: 2, durationUnit: 1 });
});

test('a suite is half filled in when somebody has entered something, not when something was looked up for them', async () => {
  const leave = show(<Leave id="suite" />);
  expect(leave.hasChanges()).toBe(false);
  pick('开始时间', '2026-06-01');
  expect(leave.hasChanges()).toBe(true);
  const resignation = show(<Resignation id="suite" initialValue={{ applicant: [wang], reason: '' }} />, {
    getUser: async () => ({ entryTime: '2023-09-01' }),
  });
  await screen.findByText('2023-09-01');
  expect(resignation.hasChanges()).toBe(false);
});

test('a leave has a value only with the duration that the platform gave for exactly these days', async () => {
  const { ask, asked, answer } = service<number>();
  const { value } = show(<Leave id="suite" />, { getTimeDuration: ask });
  pick('结束时间', '2026-06-01');
  pick('开始时间', '2026-06-01');
  expect(said).toHaveBeenLastCalledWith('请选择请假类型');
  expect(asked).toEqual([]);

  choose('请假类型', [ANNUAL]);
  await answer(0, 1);
  const day = new Date(2026, 5, 1).toISOString();
  expect(value()).toEqual({ type: ANNUAL, startTime: day, endTime: day, duration: 1, durationUnit: 1 });
  screen.getByText('1天');

  choose('请假类型', [SICK]);
  expect([value(), screen.queryByText('1天')]).toEqual([undefined, null]);
  pick('结束时间', '2026-06-02');
  await answer(1, 8);
  expect(value()).toBeUndefined();
  await answer(2, 16);
  expect(value()).toMatchObject({ type: SICK, duration: 16, durationUnit: 0 });
  choose('请假类型', [PERSONAL]);
  expect(value()).toMatchObject({ type: PERSONAL, duration: 16 });

  pick('开始时间', '2026-06-01T14:00');
  choose('请假类型', [ANNUAL]);
  pick('结束时间', '2026-06-01');
  await answer(asked.length - 1, 1);
  expect(value()).toEqual({ type: ANNUAL, startTime: day, endTime: day, duration: 1, durationUnit: 1 });
  expect(asked.map(([, , unit]) => unit)).toEqual([1, 0, 0, 0, 1, 1]);
});

test('the trips of a journey keep their own rows and add up exactly', async () => {
  const durations = [0.1, 5, 0.2];
  const { value } = show(<Travel id="suite" />, { getTimeDuration: async () => durations.shift()! });
  enter(screen.getByLabelText('出差事由'), '教研会');
  const cities = ['广东省', '江苏省', '四川省'];
  for (const [place, city] of cities.entries()) {
    if (place) fireEvent.click(screen.getByText('+ 增加行程'));
    expect(value()).toBeUndefined();
    choose('出发城市', ['北京市', '北京市', '不限'], place);
    choose('目的城市', [city], place);
    pick('开始时间', '2026-06-01', place);
    await act(async () => pick('结束时间', '2026-06-02', place));
  }
  expect(value().duration).toBe(5.3);
  fireEvent.click(screen.getAllByText('删除')[1]);
  expect(value()).toMatchObject({ reason: '教研会', duration: 0.3, partners: [] });
  expect(value().travelList.map(({ destination, duration }: any) => [destination.province, duration])).toEqual([
    ['广东省', 0.1],
    ['四川省', 0.2],
  ]);
  expect(value().travelList[0].departure).toEqual({ province: '北京市', city: '北京市', prefecture: '' });
  expect([screen.queryByText('江苏省'), screen.getAllByText('四川省').length]).toEqual([null, 1]);
  screen.getByText('0.3天');

  drawn.length = 0;
  enter(screen.getByLabelText('出差事由'), '参加教研会');
  expect([value().reason, drawn]).toEqual(['参加教研会', []]);
  // A busy machine takes long to draw the rows of three trips.
});

/** Choosing on the picker's screen. */
const navigationOf = () => {
  const navigate = jest.fn();
  const goBack = jest.fn();
  return {
    navigate,
    goBack,
    isFocused: jest.fn(() => true),
    choose: (...persons: object[]) => act(() => navigate.mock.lastCall[1].callBack(persons)),
  };
};

test('whoever enters never stands beside the phone of the person before', async () => {
  const navigation = navigationOf();
  const { ask, answer } = service<any>();
  const { value } = show(<Entry id="suite" initialValue={{ applicant: [wang], contact: '111', entryDate: '' }} />, {
    navigation,
    entryOrResignationSelectScreen: 'Staff',
    getUser: ask,
  });
  pick('入职日期', '2026-06-01');
  expect(value()).toMatchObject({ applicant: [wang], contact: '111' });
  fireEvent.click(screen.getByText('入职人员姓名'));
  navigation.choose({ ...li, avatar: '', selected: true });
  expect([value(), screen.queryByText('111')]).toEqual([undefined, null]);
  navigation.choose({ userId: 'u3', name: '张晓慧' });
  await answer(1, { phone: '333' });
  await answer(0, { phone: '222' });
  expect(value()).toMatchObject({ applicant: [{ userId: 'u3', name: '张晓慧' }], contact: '333' });
});

test('a resignation waits for an entry date, and closes no screen but its own', async () => {
  const navigation = navigationOf();
  const { ask, answer } = service<any>();
  const services = { navigation, entryOrResignationSelectScreen: 'Staff', getUser: ask };
  const suite = <Resignation id="suite" initialValue={{ applicant: [wang], entryDate: '' }} />;
  const { value, unmount } = show(suite, services);
  navigation.isFocused.mockReturnValue(false);
  await answer(0, {});
  expect(said).toHaveBeenLastCalledWith('您并未入职');
  expect(navigation.goBack).not.toHaveBeenCalled();

  pick('预计离职日期', '2026-06-30');
  choose('离职原因', ['家庭原因']);
  fireEvent.click(screen.getByText('申请人'));
  navigation.choose(li);
  await answer(1, { entryTime: undefined });
  expect(value()).toBeUndefined();
  navigation.choose(wang);
  await answer(2, { entryTime: '2020-03-01T00:00:00.000Z' });
  expect(value()).toMatchObject({ applicant: [wang], entryDate: '2020-03-01T00:00:00.000Z', reason: '家庭原因' });
  unmount();

  navigation.isFocused.mockReturnValue(true);
  show(suite, services).unmount();
  await answer(3, {});
  expect(navigation.goBack).not.toHaveBeenCalled();
  show(suite, services);
  await answer(4, {});
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('a recommendation is whole with all five parts, and no longer when one is cleared', () => {
  const navigation = navigationOf();
  const { value } = show(<Recommendation id="suite" initialValue={{ submitter: [wang] }} />, {
    navigation,
    selectPersonTopTabScreen: 'People',
  });
  enter(screen.getByLabelText('家长姓名'), '阿依古丽·买买提');
  enter(screen.getByLabelText('家长联系方式'), '13800138000');
  enter(screen.getByLabelText('学员姓名'), 'Tom');
  screen.getByText('请输入中文');
  fireEvent.click(screen.getByText('推荐人'));
  navigation.choose(li);
  expect(value()).toEqual({
    parentName: '阿依古丽·买买提',
    parentContact: '13800138000',
    studentName: 'Tom',
    referrer: [li],
    submitter: [wang],
  });
  enter(screen.getByLabelText('学员姓名'), '');
  expect(value()).toBeUndefined();
});

test('a refund is there from the start, and takes a reason that is cleared again', () => {
  const record = { studentName: '欧阳晨曦', orderAmount: 995, refundPeriodCardList: false as const, reason: '搬家' };
  const { value } = show(<RefundApprove id="suite" initialValue={record} />);
  screen.getByText('9.95元');
  expect(value()).toEqual(record);
  enter(screen.getByLabelText('退费原因'), '');
  expect(value()).toEqual({ ...record, reason: '' });
});

const day = (date: number) => new Date(2026, 5, date).toISOString();
const beijing = { province: '北京市', city: '北京市', prefecture: '' };
const trip = { transportation: 1, travelType: 'roundTrip', departure: beijing, destination: beijing, startTime: day(1), endTime: day(3) };

test('an application that is opened again has everything that was filled in', async () => {
  const getTimeDuration = jest.fn(async () => 9);
  const leave = { type: SICK, startTime: day(1), endTime: day(2), duration: 8, durationUnit: 0 };
  const before = show(<Leave id="suite" initialValue={leave} />, { getTimeDuration });
  expect(before.value()).toEqual(leave);
  screen.getByText('8小时');
  choose('请假类型', [PERSONAL]);
  expect(before.value()).toEqual({ ...leave, type: PERSONAL });
  before.unmount();

  const travel = { reason: '教研会', travelList: [1, 2].map((duration) => ({ ...trip, duration })), duration: 3, partners: [] };
  const { value } = show(<Travel id="suite" initialValue={travel} />, { getTimeDuration });
  expect(value()).toEqual(travel);
  enter(screen.getByLabelText('出差事由'), '走访');
  expect(value()).toEqual({ ...travel, reason: '走访' });
  fireEvent.click(screen.getAllByText('删除')[0]);
  expect(value()).toMatchObject({ travelList: [{ ...trip, duration: 2 }], duration: 2 });
  expect(getTimeDuration).not.toHaveBeenCalled();
});
