import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { emitAppEvent } from '../../services/notices/appEvents';
import { OnEventInFront } from './OnEvent';

globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

test('below another screen, what makes a screen load anew waits until it is back in front, and counts once', async () => {
  const load = jest.fn();
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef<{ list: undefined; other: undefined }>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="list">{() => <OnEventInFront name="AuditListScreenNeedChange" run={load} />}</Stack.Screen>
        <Stack.Screen name="other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const open = () => act(async () => navigation.navigate('other'));
  const close = () => act(async () => navigation.goBack());
  emitAppEvent('AuditListScreenNeedChange');
  expect(load).toHaveBeenCalledTimes(1);

  await open();
  emitAppEvent('AuditListScreenNeedChange');
  emitAppEvent('AuditListScreenNeedChange');
  expect(load).toHaveBeenCalledTimes(1);
  await close();
  expect(load).toHaveBeenCalledTimes(2);
  await open();
  await close();
  expect(load).toHaveBeenCalledTimes(2);
});
