import { control } from '../../../../../sandbox/control';
import { breakLink, connectSandbox } from '../../../../../sandbox/inProcess';
import type { FormValues } from '../../../../forms/FormObject';
import { notice } from '../../../../services/notices/notice';
import { StorageHelper } from '../../../../services/session/StorageHelper';
import { VisitManageApi } from '../../../../services/visits/VisitManageApi';
import { InfoInputStore } from './InfoInputStore';

const mockScreen = { replaceBy: jest.fn() };
jest.mock('../../../../navigation/NavigationService', () => ({ screenInFront: () => mockScreen }));

const { signIn, world } = connectSandbox();

beforeAll(async () => {
  await signIn(11);
  await StorageHelper.set('orgId', 't1-o-2');
});

function open(values: FormValues = {}) {
  const store = new InfoInputStore();
  const { form } = store;
  form.bindField('phoneNumber', { rules: store.phoneRules });
  for (const [id, initialValue] of Object.entries(values)) if (id !== 'phoneNumber') form.bindField(id, { initialValue, rules: [] });
  const type = (phone: string) => {
    const checked = store.setPhone(phone);
    form.enter('phoneNumber', phone);
    return checked;
  };
  return { store, type, error: () => form.getFieldError('phoneNumber')?.[0] };
}

test('a number of the library is refused until another one is typed', async () => {
  const { type, error } = open();
  await type('13900139000');
  expect(error()).toBe('该电话号码已存在');
  await type('1390013900');
  expect(error()).toBe('联系方式格式不正确');
  await type('13512345678');
  expect(error()).toBeUndefined();
});

test('a late reply says nothing about the number that was typed since', async () => {
  const replies: ((isKnown: boolean) => void)[] = [];
  const check = jest.spyOn(VisitManageApi, 'checkParentInPubLib').mockImplementation(() => new Promise((reply) => replies.push(reply)));
  const { type, error } = open();
  const checks = [type('13900139000'), type('13512345678')];
  replies[1](false);
  replies[0](true);
  await Promise.all(checks);
  expect(error()).toBeUndefined();
  check.mockRestore();
});

const parent = { parentName: '赵小芳', backPhones: [], infoSource: ['source3'] };
const [owner, colleague] = [{ userId: 'u0011' }, { userId: 'u0012' }];

test.each([
  ['a wrong backup number', { backPhones: undefined }, '请输入正确的手机号'],
  ['an owner who is a sharer, too', { owner, sharer: [colleague, owner] }, '负责人和共享人不能为同一人'],
])('%s stops the entry', async (_, values, message) => {
  const { store, type } = open({ ...parent, ...values });
  await type('13512345678');
  const { length } = world.school.families;
  await store.submit();
  expect([...jest.mocked(notice.text).mock.calls, ...jest.mocked(notice.fail).mock.calls]).toContainEqual([message]);
  expect(world.school.families).toHaveLength(length);
});

test('a parent stands in the library as entered', async () => {
  const option = (text: string) => ({ label: text, value: text });
  const { store, type } = open({
    ...parent,
    backPhones: [{ name: '备用电话1', phone: '13512345679' }],
    address: ' 和平路1号 ',
    parentTags: { 11: [{ id: '1101' }], 12: [{ id: '1201' }, { id: '1202' }] },
    stuTags: [{ name: '周末有空' }],
    owner,
    sharer: [colleague],
    intentionGrade: ['大学'],
    intentionSubjects: [option('数学'), option('英语')],
  });
  await type('13512345678');
  await store.submit();
  expect(world.school.families.at(-1)).toMatchObject({
    name: '赵小芳',
    phone: '13512345678',
    infoFrom: 'source3',
    address: '和平路1号',
    parentTags: ['1101', '1201', '1202'],
    remarkTags: ['周末有空'],
    owner: 'u0011',
    sharers: ['u0012'],
    backPhones: [{ phone: '13512345679' }],
    consultationIntention: { intentionGrade: '大学', intentionSubjects: ['数学', '英语'] },
  });
  expect(world.school.familyChanges[0]).toMatchObject({ action: '录入', count: 1 });
});

test('a parent whose number cannot be checked at all is entered all the same', async () => {
  const { store, type } = open(parent);
  const failure = { path: 'valid-family', status: 500, body: {}, times: 2 };
  control(world).failures.push(failure);
  await type('13512345671');
  await store.submit();
  expect(world.school.families.at(-1)).toMatchObject({ phone: '13512345671' });
});

test('a number that could not be checked while it was typed is checked when it is sent', async () => {
  const { store, type, error } = open(parent);
  const mend = breakLink('valid-family', 'before', true);
  await type('13900139000');
  mend();
  const { length } = world.school.families;
  await store.submit();
  expect(error()).toBe('该电话号码已存在');
  expect(world.school.families).toHaveLength(length);
});
