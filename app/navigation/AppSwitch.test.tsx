import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { theme } from '../ui/theme';
import { statusBar } from '../ui/window/statusBar';
import { AppSwitch } from './AppSwitch';
import { getCurrentRoute, goBack, navigate, screenInFront, setTopLevelNavigator } from './NavigationService';
import { handBack } from './sendAndClose';

jest.mock('./routeTable', () => {
  const table: Record<string, string[]> = {
    AccountStack: ['CodeLoginScreen'],
    MainStack: ['MainBottomTab', 'AddOrderScreen', 'ParentDetailScreen', 'OrderSuccessScreen', 'MyOrderDetailScreen'],
    ChatStack: ['ChatHomeScreen'],
    ContactsStack: ['ContactsHomeScreen'],
    WorkBenchStack: ['WorkbenchScreen', 'MyOrderScreen'],
    CloudDiskStack: ['CloudDiskMainScreen'],
    MineStack: ['MineHomeScreen'],
  };
  const { FocusStatusBar } = require('../ui/views/FocusStatusBar');
  const screens: Record<string, () => unknown> = {
    MainBottomTab: () => require('./MainBottomTab').MainBottomTab,
    MineHomeScreen: () => () => <FocusStatusBar backgroundColor="navy" />,
    ParentDetailScreen: () => () => {
      throw new Error('no parent');
    },
  };
  const headers: Record<string, object> = {
    MyOrderDetailScreen: () => {
      throw new Error('no order');
    },
    OrderSuccessScreen: {
      headerRight: () => {
        throw new Error('no button');
      },
    },
  };
  const load = (name: string) => screens[name] ?? (() => () => null);
  return {
    initialRoutes: Object.fromEntries(Object.entries(table).map(([stack, [first]]) => [stack, first])),
    registers: (stack: string, name: string) => table[stack].includes(name),
    takesParams: () => false,
    innerTabs: () => ({}),
    routesOfStack: (stack: string) => Object.fromEntries(table[stack].map((name) => [name, { load: load(name), header: headers[name] }])),
  };
});

globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

let shown: string | undefined;

const after = (step: () => void) => {
  act(step);
  return shown;
};

beforeEach(() => {
  render(
    <NavigationContainer ref={setTopLevelNavigator} onStateChange={(state) => (shown = getCurrentRoute(state)?.routeName)}>
      <AppSwitch getStartScreen={() => () => null} />
    </NavigationContainer>,
  );
  act(() => navigate('MainStack'));
});

const student = { id: '1', name: '李明', grade: '1' };

test('a tab screen opened above a form leads back to the form, and from a tab there is no way back', () => {
  expect(shown).toBe('ContactsHomeScreen');
  expect(after(() => navigate('AddOrderScreen', student))).toBe('AddOrderScreen');
  expect(after(() => navigate('MyOrderScreen'))).toBe('MyOrderScreen');
  expect(after(goBack)).toBe('AddOrderScreen');
  expect(after(goBack)).toBe('ContactsHomeScreen');
  expect(after(() => navigate('ChatHomeScreen'))).toBe('ChatHomeScreen');
  expect(after(goBack)).toBe('ChatHomeScreen');
});

test('a screen with a status bar of its own leaves it to no other, and has it again on return', () => {
  const colours = (
    [() => navigate('MineHomeScreen'), () => navigate('AddOrderScreen', student), goBack, () => navigate('WorkbenchScreen')] as const
  ).map((step) => {
    act(step);
    return statusBar.backgroundColor;
  });
  expect(colours).toEqual(['navy', theme.fill_base, 'navy', theme.fill_base]);
});

describe('a drawing error', () => {
  beforeEach(() => {
    globalThis.errorReport = jest.fn(async () => {});
    jest.spyOn(console, 'error').mockImplementation();
  });

  test.each([
    ['MyOrderDetailScreen', 'no order'],
    ['OrderSuccessScreen', 'no button'],
  ] as const)('in the header of %s leaves its screen and a way back', async (screenName, message) => {
    act(() => navigate(screenName));
    expect(errorReport).toHaveBeenCalledTimes(1);
    expect(errorReport).toHaveBeenCalledWith(expect.objectContaining({ message }), 1, { type: 'JSException', screenName });
    fireEvent.click(screen.getByLabelText('返回'));
    await waitFor(() => expect(shown).toBe('ContactsHomeScreen'));
  });

  test('in a screen stays there, and the screen can be left', () => {
    act(() => navigate('ParentDetailScreen', { id: '1' }));
    expect(errorReport).toHaveBeenCalledTimes(1);
    expect(errorReport).toHaveBeenCalledWith(expect.objectContaining({ message: 'no parent' }), 1, {
      type: 'JSException',
      screenName: 'ParentDetailScreen',
    });
    expect(after(() => fireEvent.click(screen.getByText('返回')))).toBe('ContactsHomeScreen');
  });
});

test('a reply moves only the screen that asked', () => {
  act(() => navigate('AddOrderScreen', student));
  const form = screenInFront();
  act(() => navigate('MyOrderScreen'));
  expect(after(() => form.navigate('ChatHomeScreen'))).toBe('MyOrderScreen');
  expect(after(goBack)).toBe('AddOrderScreen');
  act(() => navigate('MyOrderScreen'));
  expect(after(form.goBack)).toBe('MyOrderScreen');
  expect(after(goBack)).toBe('ContactsHomeScreen');
});

test('a picker hands its answer over once, and a second tap leaves the form below open', () => {
  act(() => navigate('AddOrderScreen', student));
  act(() => navigate('MyOrderScreen'));
  const picker = screenInFront();
  const answer = jest.fn();
  for (const _ of ['first tap', 'second tap']) act(() => handBack(picker, answer));
  expect(answer).toHaveBeenCalledTimes(1);
  expect(shown).toBe('AddOrderScreen');
});
