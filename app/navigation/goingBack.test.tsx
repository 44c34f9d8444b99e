import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { AppSwitch } from './AppSwitch';
import { getCurrentRoute, goBack, navigate, setTopLevelNavigator } from './NavigationService';

jest.mock('../screens/account/AuthLoadingScreen', () => ({ AuthLoadingScreen: () => null }));
jest.mock('./routeTable', () => {
  const table: Record<string, string[]> = {
    AccountStack: ['CodeLoginScreen'],
    MainStack: ['MainBottomTab', 'AddOrderScreen'],
    ChatStack: ['ChatHomeScreen'],
    ContactsStack: ['ContactsHomeScreen'],
    WorkBenchStack: ['WorkbenchScreen', 'MyOrderScreen'],
    CloudDiskStack: ['CloudDiskMainScreen'],
    MineStack: ['MineHomeScreen'],
  };
  const load = (name: string) => () => (name === 'MainBottomTab' ? require('./MainBottomTab').MainBottomTab : () => null);
  return {
    initialRoutes: Object.fromEntries(Object.entries(table).map(([stack, [first]]) => [stack, first])),
    registers: (stack: string, name: string) => table[stack].includes(name),
    routesOfStack: (stack: string) => Object.fromEntries(table[stack].map((name) => [name, { load: load(name) }])),
  };
});

globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

test('a tab screen opened above a form leads back to the form, and from a tab there is no way back', () => {
  let shown: string | undefined;
  render(
    <NavigationContainer ref={setTopLevelNavigator} onStateChange={(state) => (shown = getCurrentRoute(state)?.routeName)}>
      <AppSwitch />
    </NavigationContainer>,
  );
  const after = (step: () => void) => {
    act(step);
    return shown;
  };
  expect(after(() => navigate('MainStack'))).toBe('ContactsHomeScreen');
  expect(after(() => navigate('AddOrderScreen'))).toBe('AddOrderScreen');
  expect(after(() => navigate('MyOrderScreen'))).toBe('MyOrderScreen');
  expect(after(goBack)).toBe('AddOrderScreen');
  expect(after(goBack)).toBe('ContactsHomeScreen');
  expect(after(() => navigate('ChatHomeScreen'))).toBe('ChatHomeScreen');
  expect(after(goBack)).toBe('ChatHomeScreen');
});
