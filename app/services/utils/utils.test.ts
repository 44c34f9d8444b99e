import 'dayjs/locale/zh-cn';
import dayjs from 'dayjs';
import { NumberConverter, Qiniu, RegExp, Time } from '.';

afterEach(() => jest.useRealTimers());

test.each<[keyof typeof RegExp, string[], string[]]>([
  [
    'mobilePhone',
    ['13800138000', '19912345678', '16212345678', '17412345678'],
    ['12800138000', '1380013800', '138001380001', ' 13800138000'],
  ],
  ['phone', ['13800138000', '010-12345678', '07551234567', '400-123-4567'], ['010-123456', '400-12-34567', '1234567x']],
  ['password', ['Teacher123'], ['teacher123', 'TEACHER123', 'TeacherAbc', 'Teach12', 'Teacher1234567890', 'Teacher 123']],
  ['username', ['王静', 'Li Ming', '阿依古丽·买买提', '扎西•德吉'], ['王', '王静1', '   ', '··']],
  ['email', ['a.b-c@mail.example.com', 'x+y@a-b.cn'], ['a@b', 'a..b@c.cn', 'a@b.c-']],
  ['idCard', ['110101199003078515', '11010119900307851X', '110101900307851'], ['110101199013078515', '1101011990030785']],
])('%s tests the whole text', (name, accepted, refused) => {
  const pattern = RegExp[name] as globalThis.RegExp;
  expect(accepted.filter((text) => !pattern.test(text))).toEqual([]);
  expect(refused.filter((text) => pattern.test(text))).toEqual([]);
});

test('times read the way people say them, with weeks that start on Monday', () => {
  dayjs.locale('zh-cn');
  jest.useFakeTimers({ now: new Date(2026, 5, 10, 12, 0) });
  const read = (...date: [number, number, number]) => [
    Time.getRelativeTime(new Date(...date, 9, 5)),
    Time.getRelativeZHTime(new Date(...date)),
  ];
  expect([read(2026, 5, 11), read(2026, 5, 10), read(2026, 5, 9), read(2026, 5, 8), read(2026, 5, 7), read(2025, 5, 9)]).toEqual([
    ['2026-06-11 09:05', '6月11日'],
    ['09:05', '今天'],
    ['星期二', '昨天'],
    ['星期一', '6月8日'],
    ['06/07 09:05', '6月7日'],
    ['2025/06/09 09:05', '25年6月9日'],
  ]);
  expect([59, 60, 3600, 3725].map(Time.getTimeStr)).toEqual(['59秒', '1分0秒', '1小时0分0秒', '1小时2分5秒']);
  expect([65, 3700].map(Time.formatMediaTime)).toEqual(['01:05', '61:40']);
});

test.each([
  ['0', '零元整'],
  ['0.5', '伍角'],
  ['10.05', '壹拾元零伍分'],
  ['1234.56', '壹仟贰佰叁拾肆元伍角陆分'],
  ['100500', '壹拾万零伍佰元整'],
  ['-20001000', '负贰仟万壹仟元整'],
  ['1000000000001', '壹万亿零壹元整'],
  ['9007199254740993', '玖仟零柒万壹仟玖佰玖拾贰亿伍仟肆佰柒拾肆万零玖佰玖拾叁元整'],
])('%s yuan in capital numerals', (amount, capitals) => expect(NumberConverter.toMoney(amount)).toBe(capitals));

test('two uploads of one millisecond are two files', async () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 10, 12, 0), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  globalThis.fetch = async () => ({ blob: async () => new Blob(['picture']) }) as unknown as Response;
  globalThis.answerRequest = async (config) => ({
    config,
    data: JSON.stringify({ key: (config.data as FormData).get('key') }),
    status: 200,
    statusText: '',
    headers: {},
  });
  const addresses = await Promise.all([1, 2].map(() => Qiniu.uploadFile('blob:picture', 'token')));
  expect(addresses[0]).toMatch(/\/files\/tavro\/20260610120000000/);
  expect(new Set(addresses).size).toBe(2);
});
