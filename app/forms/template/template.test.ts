import { firstFailure } from '../rules';
import { componentsInfo, formSuiteList, getComponentSettings, rules, TemplateFormatter, type TemplateItem } from '.';

const kinds = Object.values(componentsInfo)
  .flat()
  .map(({ settings }) => new settings({ id: 'f' }));

const format = (...items: TemplateItem[]) => TemplateFormatter.formatData(items, 'a', 'i', '王静', 'u0001', '13800138001');

test('every kind but a lecture becomes a row of the form', () => {
  const withoutRow = kinds.filter((item) => !format(item)[0]).map(({ componentName }) => componentName);
  expect(withoutRow).toEqual(['Lecture']);
  expect(
    kinds
      .filter(({ children }) => children)
      .map(({ componentName }) => componentName)
      .sort(),
  ).toEqual([...formSuiteList].sort());
});

test('the sub-fields of a suite have its id, those of a trip too', () => {
  const { children } = getComponentSettings('Travel', { id: 'trip', durationUnit: 0 });
  expect(children!.map(({ props }) => [props.id, props.alias])).toEqual(
    ['reason', 'travelList', 'partners', 'duration'].map((key) => ['trip', key]),
  );
  expect(children![1].props.children[2]).toMatchObject({ componentName: 'VkAddress', props: { id: 'trip', alias: 'departure' } });
});

test.each<[keyof typeof rules, passing: string[], failing: string[]]>([
  ['money', ['￥1,234.50', '$ 12', '¥1,', '€1,.5 '], ['1234', '￥', '￥1,,2', '￥.5', `￥${'1'.repeat(50_000)}x`]],
  ['floatingNumber', ['1.5', '1,5', '12'], ['1.', '.5', '-1.5', `${'1'.repeat(50_000)}x.`]],
  ['fourTimes', ['', '0', '00', '04', '112'], ['2', '14', '-4']],
  ['fiveTimes', ['', '0', '105'], ['104', '5.0']],
  ['decimalPoint', ['12', '12.', '12.34'], ['12.345']],
  ['numPoint', ['', '-', '.', '-12.345'], ['12.3456', '1a']],
])('the catalogue tests %s', (name, passing, failing) => {
  const { pattern } = rules[name] as { pattern: RegExp };
  expect(passing.filter((text) => !pattern.test(text))).toEqual([]);
  expect(failing.filter((text) => pattern.test(text))).toEqual([]);
});

test.each([
  [{ format: 'mobilePhone' }, '1380', '请输入正确的电话号码'],
  [{ format: 'money' }, '100', undefined],
  [{ format: 'money' }, '一百', '该字段不是有效货币格式'],
  [{ format: 'fourTimes' }, '13', '该字段必须是4的倍数'],
  [{ format: 'floatingNumber' }, '一百', '该字段不是合法的浮点型数字'],
  [{ format: 'unheard-of' }, '一百', undefined],
  [{ format: undefined }, '一百', undefined],
])('an input with %j says of "%s": %s', (props, text, message) => {
  const [item] = format(getComponentSettings('Input', { id: 'f', ...props }));
  expect(firstFailure(item!.props.rules, text)).toBe(message);
});

test.each([
  [true, '请输入1-10的数字'],
  [false, undefined],
])('a number keeps within its range; where it is required (%s) it has to be there', (required, saidOfNothing) => {
  const props = { id: 'f', required, integer: true, numberRange: true, minValue: '1', maxValue: '10' };
  const [item] = format(getComponentSettings('NumberInput', props));
  const said = (text: string) => firstFailure(item!.props.rules, text);
  expect(['1', '10', '11', '0', '1.5'].map(said)).toEqual([undefined, undefined, '请输入1-10的数字', '请输入1-10的数字', '请输入整数']);
  expect(said('')).toBe(saidOfNothing);
});

test('a range without an upper bound leaves numbers to enter', () => {
  const [item] = format(getComponentSettings('NumberInput', { id: 'f', numberRange: true, minValue: '5' }));
  const said = (text: string) => firstFailure(item!.props.rules, text);
  expect(['4', '5', '600'].map(said)).toEqual(['请输入不小于5的数字', undefined, undefined]);
});

test.each([
  [{ limitType: 1 }, [new Date(2026, 4, 6), new Date(2026, 4, 6, 23, 59, 59, 999)]],
  [{ limitType: 2, type: 'date' }, [undefined, new Date(2026, 4, 5)]],
  [{ limitType: 2 }, [undefined, new Date(2026, 4, 5, 23, 59, 59, 999)]],
  [{ limitType: 3, type: 'date' }, [new Date(2026, 4, 7, 23, 59, 59, 999), undefined]],
  [{ limitType: 3, limitDateTime: '2026-06-01 08:00' }, [new Date(2026, 5, 1, 8), undefined]],
  [{ limitType: 4, limitDateTime: ['2026-06-01', ''] }, [new Date(2026, 5, 1), undefined]],
  [{ limitType: 1, limitSwitch: false }, [undefined, undefined]],
])('a date with %j', (props, limits) => {
  jest.useFakeTimers({ now: new Date(2026, 4, 6, 15) });
  const [item] = format(getComponentSettings('VkDate', { id: 'f', limitSwitch: true, ...props }));
  expect([item!.props.minDate, item!.props.maxDate]).toEqual(limits);
  jest.useRealTimers();
});

test('a refund has its record, who asks for it, and the reason given before', () => {
  const refund = Object.freeze({ orderId: '202605060001', reason: '' });
  const filled = [{ id: 'f', value: { reason: '搬家' } }];
  const [item] = TemplateFormatter.formatData(
    [getComponentSettings('RefundApprove', { id: 'f' })],
    '',
    '',
    '王静',
    'u0001',
    '',
    refund,
    [],
    filled,
  );
  expect(item!.props.initialValue).toEqual({
    orderId: '202605060001',
    reason: '搬家',
    refundSubmitter: [{ userId: 'u0001', name: '王静' }],
  });
});
