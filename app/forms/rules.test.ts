import { firstFailure, getRules, type RuleList, Rules } from './rules';

const networks = ['130', '145', '162', '165', '166', '167', '172', '174', '190', '191', '192', '193', '195', '196', '197', '199'];
const mobile = networks.map((network) => `${network}12345678`).concat('8613800138000', '138 0013 8000');
const fixed = ['0755-1234567', '01012345678', '62345678', '400-123-4567'];
const noPhone = ['12012345678', '1381234567', '1351234', '13512345', '138  0013 8000', '400-12-34567', '一三八'];

test.each<[RuleList[number] & string, string, accepted: unknown[], refused: unknown[]]>([
  ['required', '该字段是必填字段', ['0', 0, false, ['一']], ['', undefined, null, []]],
  ['zip', '该字段不是合法的邮编格式', ['518000'], ['018000', '5180001']],
  ['email', '该字段不是合法的邮箱格式', ['wang.jing@mail.example.com'], ['wang@', 'wang jing@example.com']],
  ['zh', '该字段不是合法的中文字符串', ['王静', 'Wang\n王静'], ['Wang', '王 静']],
  ['zhName', '该字段不是合法的中文名', ['王静', '阿依古丽·买买提'], ['王', '王J', '··']],
  ['phone', '该字段不是有效的电话号', [...mobile, ...fixed], noPhone],
  ['mobilePhone', '该字段不是有效的手机号', mobile, [...noPhone, ...fixed]],
  ['telephone', '该字段不是有效的固话号', fixed, noPhone],
  ['idCard', '该字段不是合法的身份证格式', ['11010519491231002X', '110105491231002'], ['11010519491331002X', '1101051949123100']],
  ['date', '该字段不是合法的日期格式', ['2024-02-29', '2024/2/9', '20240229 23:59:59'], ['2023-02-29', '2024-02/09', '2024-04-31']],
  ['money', '该字段不是合法的金额', ['1.5', '-1.5', '12.34'], ['1.', '1,5', '1.234']],
  ['number', '该字段不是合法的数字', ['-12', '+3'], ['1.5']],
  ['integer', '该字段不是合法的整型数字', ['-12', '+3'], ['1.5']],
  ['floating', '该字段不是合法的浮点型数字', ['1.234', '-2'], ['一', '1,5', 'a5']],
  ['twoTimes', '该字段值必须是2的倍数', ['0012'], ['-2', '2.0', '13']],
  ['threeTimes', '该字段值必须是3的倍数', ['0', '111', '9876543210'], ['112', '-3']],
  ['fourTimes', '该字段必须是4的倍数', ['', '12', '-4'], ['13', '四', undefined]],
  ['fiveTimes', '该字段必须是5的倍数', ['', '15'], ['12', undefined]],
  ['sixTimes', '该字段必须是6的倍数', ['', '18'], ['15', undefined]],
])('rule %s', (name, message, accepted, refused) => {
  const failure = (value: unknown) => firstFailure(getRules([name]), value);
  expect(accepted.filter((value) => failure(value) !== undefined)).toEqual([]);
  expect(refused.filter((value) => failure(value) !== message)).toEqual([]);
  if (!['required', 'fourTimes', 'fiveTimes', 'sixTimes'].includes(name)) expect(failure('')).toBeUndefined();
});

test('a web address is recognised, and a long text that is none costs no time', () => {
  const failure = (value: string) => firstFailure(getRules(['url']), value);
  const addresses = ['http://a', 'HTTPS://www.example.com:8080/a/b.html?x=1&y=2', 'http://a.b./.?a??=&b/', 'https:///path', 'http://a//b'];
  const others = ['www.example.com', 'http://a..b', 'http://.a', 'http://a:b', 'http://a/?', 'http://a/a???b', 'http://a/ä'];
  expect(addresses.filter(failure)).toEqual([]);
  expect(others.filter((text) => failure(text) !== '该字段不是合法的url')).toEqual([]);

  const start = Date.now();
  for (const part of ['a', 'a.', 'a?', 'a/', '?a?']) failure(`http://a/${part.repeat(5000)}!`);
  failure(`http://${'a'.repeat(5000)}!`);
  expect(Date.now() - start).toBeLessThan(1000);
});

test('the patterns for hosts have messages and a number test of their own', () => {
  const { idCard, mobilePhone, telephone, zip, email, number, integer, floating } = Rules;
  expect([idCard, mobilePhone, telephone, zip, email, number, integer, floating].map(({ message }) => message)).toEqual([
    '请输入正确的身份证号',
    '请输入正确的电话号码',
    '请输入正确的固话号码',
    '请输入正确邮政编码',
    '请输入正确的邮箱号码',
    '请输入数字',
    '请输入整数',
    '请输入数字',
  ]);
  expect(['12', '-12'].map((text) => [number, integer, floating].map(({ pattern }) => pattern.test(text)))).toEqual([
    [true, true, true],
    [false, true, true],
  ]);
  expect(firstFailure([{ validator: Rules.fourTimes, message: '请凑成四人一组' }], 6)).toBe('请凑成四人一组');
});

test.each<[string, RuleList, unknown, string | undefined]>([
  ['the first failing rule speaks', [{ pattern: /^\d+$/, message: '请输入数字' }, 'required'], '', '该字段是必填字段'],
  ['a named rule under another message', [{ type: 'zh', message: '请输入中文' }], 'Wang', '请输入中文'],
  ['a named rule under its own', [{ type: 'zh' }], 'Wang', '该字段不是合法的中文字符串'],
  ['a check may report an error', [{ validator: (_, __, report) => report(new Error('已被使用')) }], '', '已被使用'],
  ['a pattern that remembers its place', [{ pattern: /a/g, message: '缺少a' }], 'a', undefined],
])('%s', (_, list, value, message) => {
  const rules = getRules(list);
  expect([firstFailure(rules, value), firstFailure(rules, value)]).toEqual([message, message]);
});
