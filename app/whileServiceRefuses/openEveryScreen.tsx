import { act, configure, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { ReactTestInstance } from 'react-test-renderer';
import { type Sandbox, startSandbox } from '../../sandbox';
import { control } from '../../sandbox/control';
import { PASSWORD } from '../../sandbox/school/people';
import { network, networking } from '../../scripts/phone/network';
import type { StackName } from '../navigation/routeTypes';

/** All pages of a screen are seen at once. */
jest.mock('../ui/tabs/SwipeTabs', () => ({ SwipeTabs: ({ children }: { children: ReactNode }) => children }));

// The camera would ask for a permission that this phone does not know.
jest.mock('../native/CodeCamera', () => ({ CodeCamera: () => null }));

jest.setTimeout(600_000);
configure({ asyncUtilTimeout: 30_000, defaultIncludeHiddenElements: true });

let sandbox: Sandbox;
let requests = 0;

beforeAll(async () => {
  const { sendRequest } = networking;
  networking.sendRequest = async (...request) => {
    requests += 1;
    await sendRequest(...request).finally(() => (requests -= 1));
  };
  sandbox = await startSandbox({ app: { folder: __dirname } });
  network.server = sandbox.url;
  require('../launch');
  const { App } = require('../App') as typeof import('../App');
  render(<App />);
  fireEvent.press(await screen.findByText('密码登录'));
  await screen.findByText('忘记密码');
  const [phone, password] = screen.getAllByPlaceholderText(/请输入/).slice(-2);
  fireEvent.changeText(phone, sandbox.world.school.people[0].phone);
  fireEvent.changeText(password, PASSWORD);
  fireEvent.press(screen.getAllByText('登录').at(-1)!);
  await screen.findByText('我的好友');
});

afterAll(() => sandbox.close());

const nothing = () => {};
const id = 'x';
const record = { id, name: '李明' };

/** The parameters that screens are opened with. A screen that needs others gets them here, or in `ownParams` if they have other types. */
const params = {
  id,
  ids: [id],
  stuId: id,
  studentId: id,
  parentId: id,
  formId: id,
  orderId: id,
  periodId: id,
  periodLibraryId: id,
  userId: 'u0001',
  tenantId: 't1',
  orgId: 't1-o',
  name: '李明',
  sn: '1',
  phone: '13900139000',
  org: record,
  data: record,
  item: record,
  info: { id, name: '讲义.pdf' },
  member: record,
  payload: record,
  studentParams: record,
  classData: { ...record, teachers: [record] },
  schedule: { scheduleId: id, date: '2027-01-06', scheduleTimes: [] },
  scoreDetailData: record,
  basicInfo: { ...record, owner: '徐丽娜' },
  stuInfo: { ...record, owner: '徐丽娜' },
  libraryDetail: record,
  taskDetail: record,
  roleInfo: record,
  roles: [record],
  orderInfo: [],
  conversation: { id, name: '春季班', members: ['u0001'], memberInfo: [], read: async () => {} },
  items: [],
  selectedContacts: [],
  filter: {},
  filterParams: {},
  oriFilterParams: {},
  callBack: nothing,
  callback: nothing,
};

const ownParams: Record<string, object> = {
  ChooseCouponScreen: { couponList: [{ ...record, remission: 100 }] },
  ContactSelectedScreen: { data: [] },
  InfoLibSelectedParentScreen: { data: [] },
  SelectedStuScreen: { data: [] },
  ScheduleClassDetailScreen: { api: () => Promise.reject(new Error('refused')) },
  GradeCertificateDetailsScreen: { certificates: [{ certificateName: '初级' }] },
  OrderBoughtScreen: { data: [record] },
  TaskStudyChooseFileScreen: { items: [{ id, name: '讲义.pdf' }] },
  VisitManageFilterScreen: { type: 1, filters: { filterParamsArr: [{}, {}] } },
};

/** Screens that ask the service for nothing when they are opened. */
const loadNothing = ['CallDetailsScreen', 'CallRecodeVisitForm', 'ImageDetailScreen', 'PeriodCardLibraryDetailScreen', 'TaskSearchScreen'];

const layout = { x: 0, y: 0, width: 360, height: 740 };
const measured = new WeakSet<object>();

/** The test's renderer measures nothing: lists learn here how high they are. */
function measure() {
  for (const view of screen.root.findAll(({ type, props }) => typeof type === 'string' && !!props.onLayout)) {
    if (!measured.has(view)) view.props.onLayout({ nativeEvent: { layout }, persist: nothing });
    measured.add(view);
  }
}

/** Waits until the screens have got all their answers, and have drawn them. */
async function rest() {
  for (let quiet = 0; quiet < 3; quiet++) {
    await act(async () => {
      measure();
      await new Promise((resolve) => setTimeout(resolve, 15));
    });
    if (requests) quiet = 0;
  }
}

const textsOf = (node: ReactTestInstance | string): string[] => {
  if (typeof node === 'string') return [node];
  const parts = node.children.flatMap(textsOf);
  return (node.type as unknown) === 'Text' ? [parts.join('')] : parts;
};

/** Only the service knows that there is nothing. What the user has chosen or typed can be nothing, too: "0人", "0 / 200". */
const CLAIM = /暂无(?!权限)|暂时|没有(?!加载)|还没|未(查询|搜索)到|没课|请在电脑端|[:：]\s*0$|^0(元|条|次|节|天|小时|课时)?$/;
const CRASH = '页面出错了';

/** Opening all screens takes minutes, so several suites side by side each open a part of them. */
const PARTS = 4;

async function findClaims(part: number) {
  const { initialRoutes, routesOfStack } = require('../navigation/routeTable') as typeof import('../navigation/routeTable');
  const { navigate } = require('../navigation/NavigationService') as typeof import('../navigation/NavigationService');
  const { SelectContactStore } =
    require('../screens/contacts/pickers/contacts/SelectContactStore') as typeof import('../screens/contacts/pickers/contacts/SelectContactStore');
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  await rest();
  control(sandbox.world).failures.push({ path: '', status: 400, body: { code: 1, message: '服务器开小差了' }, times: Infinity });

  const { AccountStack: _, ...stacks } = initialRoutes;
  const routes = new Set((Object.keys(stacks) as StackName[]).flatMap((stack) => Object.keys(routesOfStack(stack))));
  for (const route of loadNothing) routes.delete(route);
  const own = [...routes].filter((_route, index) => index % PARTS === part - 1);
  // Screens within a chat need an open one, and load from the messaging service.
  const ofChats = Object.keys(routesOfStack('ChatStack'));
  const claims: Record<string, string[]> = {};
  for (const route of own) {
    const selection = new SelectContactStore();
    await act(async () => navigate(route as Parameters<typeof navigate>[0], { ...params, selection, ...ownParams[route] }));
    await rest();
    const shown = screen.root.findAll(({ props }) => props.route?.name === route && !!props.navigation);
    const texts = [...new Set(shown.flatMap(textsOf))];
    const said = texts.filter((text) => CLAIM.test(text));
    if (texts.includes(CRASH) && !ofChats.includes(route)) said.push('The screen crashed: does it need more `params`?');
    if (said.length) claims[route] = said;
    // Closes it: the test slows down with every screen that stays open.
    await act(async () => navigate('ContactsHomeScreen'));
  }
  return claims;
}

export const testScreens = (part: number) =>
  test(`while the service refuses everything no screen says that there is nothing (${part} of ${PARTS})`, async () => {
    expect(await findClaims(part)).toEqual({});
  });
