import { leafOf } from './NavigationService';
import { type AnyRoute, type AnyState, openRoute, standsFor, withoutScreen, withReplaced } from './openRoute';

jest.mock('./routeTable', () => {
  const table: Record<string, string[]> = {
    AccountStack: ['CodeLoginScreen', 'PasswordLoginScreen'],
    MainStack: ['MainBottomTab', 'ParentDetailScreen', 'AddOrderScreen', 'InfoLibTab', 'MyAttendanceTab'],
    ChatStack: ['ChatHomeScreen', 'ChatScreen', 'MemberInfoScreen'],
    ContactsStack: ['ContactsHomeScreen', 'FriendsScreen', 'MemberInfoScreen'],
    WorkBenchStack: ['WorkbenchScreen', 'MyOrderScreen'],
    CloudDiskStack: ['CloudDiskMainScreen'],
    MineStack: ['MineHomeScreen'],
  };
  const innerTabs: Record<string, object> = {
    InfoLibTab: { InfoLibCheckStack: ['InfoPubTopTab'], InfoLibRecordStack: ['InfoPubLibRecordScreen', 'InfoRecordFilterScreen'] },
    MyAttendanceTab: { SignScreen: [], WeeksStatisticScreen: [] },
  };
  return {
    initialRoutes: Object.fromEntries(Object.entries(table).map(([stack, [first]]) => [stack, first])),
    registers: (stack: string, name: string) => table[stack].includes(name),
    takesParams: (name: string) => name === 'CodeLoginScreen',
    innerTabs: (name: string) => innerTabs[name] ?? {},
  };
});

const start: AnyState = { index: 0, routes: [{ name: 'AuthLoadingScreen' }] };

const walk = (...steps: [name: string, params?: object][]) =>
  steps.reduce<AnyState>((state, [name, params]) => openRoute(state, name, params) ?? state, openRoute(start, 'MainStack')!);

/**
 * Lists the screens of each level in the order in which going back would show them: "MainStack / MainBottomTab:消息 > ChatHomeScreen
 * ChatScreen".
 */
function outline(state: AnyState): string {
  const top = state.routes[state.index ?? state.routes.length - 1] as AnyRoute;
  const names = state.routes.map(({ name }) => name).join(' ');
  const level = names === '消息 通讯录 工作 云盘 我的' ? top.name : names;
  return top.state ? `${level} / ${outline(top.state)}` : level;
}

test.each([
  ['the current tab comes first', [['FriendsScreen'], ['MemberInfoScreen']], '通讯录 / ContactsHomeScreen FriendsScreen MemberInfoScreen'],
  ['another tab that registers it is selected', [['FriendsScreen'], ['ChatScreen']], '消息 / ChatHomeScreen ChatScreen'],
  ['a route in the stack is returned to', [['ChatScreen'], ['MemberInfoScreen'], ['ChatHomeScreen']], '消息 / ChatHomeScreen'],
  ['a name that nobody registers changes nothing', [['FriendsScreen'], ['EditorScreen']], '通讯录 / ContactsHomeScreen FriendsScreen'],
])('%s', (_title, steps, expected) => {
  expect(outline(walk(...(steps as [string][])))).toBe(`MainStack / MainBottomTab / ${expected}`);
});

test('a screen of the main stack covers the tab bar and leaves it as it was', () => {
  expect(outline(walk(['FriendsScreen'], ['ParentDetailScreen']))).toBe('MainStack / MainBottomTab ParentDetailScreen');
});

test('a tab screen opened from above keeps the form below it; the first screen of a tab goes home', () => {
  expect(outline(walk(['AddOrderScreen'], ['ChatScreen']))).toBe(
    'MainStack / MainBottomTab AddOrderScreen MainBottomTab / 消息 / ChatScreen',
  );
  expect(outline(walk(['AddOrderScreen'], ['WorkbenchScreen']))).toBe('MainStack / MainBottomTab / 工作 / WorkbenchScreen');
  expect(outline(walk(['AddOrderScreen'], ['ChatScreen'], ['MemberInfoScreen'], ['FriendsScreen']))).toBe(
    'MainStack / MainBottomTab AddOrderScreen MainBottomTab MainBottomTab / 通讯录 / FriendsScreen',
  );
  expect(outline(walk(['AddOrderScreen'], ['ChatScreen'], ['ChatHomeScreen']))).toBe('MainStack / MainBottomTab / 消息 / ChatHomeScreen');
});

test('whoever looks at a record from a chat comes back to the form that they were filling in', () => {
  const steps: [string, object?][] = [['ParentDetailScreen', { id: 1 }], ['AddOrderScreen'], ['ChatScreen']];
  for (const id of [1, 2])
    expect(outline(walk(...steps, ['ParentDetailScreen', { id }]))).toBe(
      'MainStack / MainBottomTab ParentDetailScreen AddOrderScreen MainBottomTab ParentDetailScreen',
    );
  expect(outline(walk(...steps, ['AddOrderScreen']))).toBe('MainStack / MainBottomTab ParentDetailScreen AddOrderScreen');
});

test('chats and records that notices open again and again pile up neither above the tabs nor above a half-filled form', () => {
  const hasInput = ({ name }: AnyRoute) => name === 'AddOrderScreen';
  const open = (state: AnyState, names: string[]) => names.reduce((before, name, id) => openRoute(before, name, { id }, hasInput)!, state);
  const rounds = Array.from({ length: 20 }, () => ['ChatScreen', 'ParentDetailScreen']).flat();
  const above = open(walk(), rounds);
  expect(outline(above)).toBe('MainStack / MainBottomTab ParentDetailScreen');
  expect(outline(open(above, ['AddOrderScreen', ...rounds]))).toBe(
    'MainStack / MainBottomTab ParentDetailScreen AddOrderScreen MainBottomTab ParentDetailScreen',
  );
});

test.each([
  ['a tab of its own', ['MyAttendanceTab', 'WeeksStatisticScreen'], 'SignScreen WeeksStatisticScreen', 'WeeksStatisticScreen'],
  [
    'what the stack of a tab holds',
    ['InfoLibTab', 'InfoRecordFilterScreen'],
    'InfoLibCheckStack InfoLibRecordStack / InfoPubLibRecordScreen InfoRecordFilterScreen',
    'InfoRecordFilterScreen',
  ],
  ['nothing of another tab bar', ['InfoLibTab', 'SignScreen'], '', 'InfoLibTab'],
])('a tab bar inside the main stack opens %s', (_title, [bar, name], tabs, shown) => {
  const state = walk(['FriendsScreen'], [bar], [name]);
  expect(outline(state)).toBe(`MainStack / MainBottomTab ${bar}${tabs && ` / ${tabs}`}`);
  expect(leafOf(state as never)!.name).toBe(shown);
});

describe('returning to an open screen', () => {
  class Conversation {
    unread = 0;
    constructor(readonly id: string) {}
  }
  const held = {
    from: 'list',
    student: { id: 1, tags: ['数学'], grade: undefined },
    conversation: new Conversation('a'),
    day: new Date(2026, 1, 2),
    onChosen: () => 'first',
  };
  const onChosen = () => 'second';

  test.each<[string, isOpenStill: boolean, object | undefined]>([
    ['without parameters', true, undefined],
    ['for the same record, read anew', true, { student: { id: 1, tags: ['数学'] }, day: new Date(2026, 1, 2), onChosen }],
    ['for the same conversation', true, { conversation: Object.assign(new Conversation('a'), { unread: 3 }) }],
    ['for another record', false, { student: { id: 2, tags: ['数学'] } }],
    ['for a record with one more entry', false, { student: { id: 1, tags: ['数学', '英语'] } }],
    ['for another conversation', false, { conversation: new Conversation('b') }],
    ['for another day', false, { day: new Date(2026, 1, 3) }],
    ['for no record', false, { student: undefined }],
  ])('%s', (_title, isOpenStill, given) => {
    const before = walk(['ChatScreen', held]);
    const { key, params } = leafOf(openRoute(openRoute(before, 'MemberInfoScreen')!, 'ChatScreen', given) as never)!;
    expect(key === leafOf(before as never)!.key).toBe(isOpenStill);
    expect(params).toEqual({ ...held, ...given });
  });
});

test('a screen that takes the place of another one is known by the first one, and the way back stays the same', () => {
  const leafIn = (state: unknown) => leafOf(state as never) as { key: string; name: string; params?: object };
  const before = walk(['WorkbenchScreen'], ['MyOrderScreen'], ['ParentDetailScreen']);
  const { key } = leafIn(before);
  const [first, second] = ['InfoLibTab', 'AddOrderScreen'].map((name) => leafIn(withReplaced(before, key, name, { id: 1 })));
  expect([first.name, first.params, standsFor(first, key), first.key === key]).toEqual(['InfoLibTab', { id: 1 }, true, false]);
  const again = withReplaced(withReplaced(before, key, 'InfoLibTab'), first.key, second.name);
  expect(outline(again)).toBe('MainStack / MainBottomTab AddOrderScreen');
  expect(standsFor(leafIn(again), key)).toBe(true);
  expect(standsFor(leafIn(walk(['ParentDetailScreen'])), key)).toBe(false);
});

test('a login screen takes up another phone number and keeps what was typed', () => {
  const before = walk(['CodeLoginScreen']);
  const after = openRoute(openRoute(before, 'PasswordLoginScreen')!, 'CodeLoginScreen', { phoneNumber: '13800000000' });
  expect(leafOf(after as never)).toMatchObject({ key: leafOf(before as never)!.key, params: { phoneNumber: '13800000000' } });
});

test('a logout leaves nothing of the signed-in screens', () => {
  expect(outline(openRoute(walk(['FriendsScreen']), 'AccountStack')!)).toBe('AccountStack');
});

describe('a screen whose work ended below others', () => {
  /** Adds the `type` that the navigators keep in their own state. */
  const drawn = (state: AnyState) =>
    ({
      ...state,
      type: state.routes.some(({ name }) => name === '消息') ? 'tab' : 'stack',
      routes: (state.routes as AnyRoute[]).map((route): AnyRoute => ({ ...route, state: route.state && drawn(route.state) })),
    }) as AnyState;

  const keyOf = (state: AnyState, name: string): string | undefined => {
    for (const route of state.routes as AnyRoute[]) {
      const key = route.name === name ? route.key : route.state && keyOf(route.state, name);
      if (key) return key;
    }
  };

  test.each([
    ['a form below a chat', ['AddOrderScreen', 'ChatScreen'], 'AddOrderScreen', '', 'MainBottomTab MainBottomTab / 消息 / ChatScreen'],
    [
      'what it lies on, down to where its work ends',
      ['MyOrderScreen', 'ParentDetailScreen', 'AddOrderScreen', 'ChatScreen'],
      'AddOrderScreen',
      'MyOrderScreen',
      'MainBottomTab MainBottomTab / 消息 / ChatScreen',
    ],
    [
      'the first of the screens that a form has opened above itself',
      ['AddOrderScreen', 'MemberInfoScreen', 'ChatScreen'],
      'MemberInfoScreen',
      '',
      'MainBottomTab AddOrderScreen MainBottomTab / 消息 / ChatScreen',
    ],
    [
      'a screen with the tabs around it',
      ['AddOrderScreen', 'MyOrderScreen', 'ParentDetailScreen'],
      'MyOrderScreen',
      '',
      'MainBottomTab AddOrderScreen ParentDetailScreen',
    ],
  ])('%s', (_title, opened, name, end, expected) => {
    const state = drawn(walk(...opened.map((route): [string] => [route])));
    expect(outline(withoutScreen(state, keyOf(state, name)!, end)!)).toBe(`MainStack / ${expected}`);
  });

  test('goes from the tab where it lies, and the first screen of a tab stays', () => {
    const state = drawn(walk(['FriendsScreen'], ['ChatScreen']));
    const rest = withoutScreen(state, keyOf(state, 'FriendsScreen')!)!;
    expect(outline(openRoute(rest, 'ContactsHomeScreen')!)).toBe('MainStack / MainBottomTab / 通讯录 / ContactsHomeScreen');
    expect(keyOf(rest, 'FriendsScreen')).toBeUndefined();
    expect(withoutScreen(state, keyOf(state, 'ChatHomeScreen')!)).toBeUndefined();
    expect(withoutScreen(rest, 'FriendsScreen-1')).toBeUndefined();
  });
});
