import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, waitFor } from '@testing-library/react';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { AuditListScreen } from './AuditListScreen';

globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

test('whoever comes back from a decision waits for the new list; whoever has only looked reads on in the old one', async () => {
  const cover = jest.spyOn(
    jest.requireMock<typeof import('../../../ui/loading/loading')>('../../../ui/loading/loading'),
    'showLoadingLate',
  );
  const { signIn } = connectSandbox();
  await signIn(1);
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef<{ list: object; detail: undefined }>();
  let list: AuditListScreen | null = null;
  const keep = (screen: AuditListScreen | null) => {
    list = screen;
  };
  const app = (
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="list" initialParams={{ AuditType: '待我审批', idType: 'MyPending' }}>
          {(props: any) => <AuditListScreen ref={keep} {...props} />}
        </Stack.Screen>
        <Stack.Screen name="detail">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  render(app);
  const isLoaded = () => waitFor(() => expect(list!.store.loading).toBe(false));
  const comeBack = async (after = () => {}) => {
    await isLoaded();
    await act(async () => navigation.navigate('detail'));
    cover.mockClear();
    await act(async () => {
      navigation.goBack();
      after();
    });
    await isLoaded();
  };
  await comeBack();
  expect(cover).not.toHaveBeenCalled();
  await comeBack(() => emitAppEvent('AuditListScreenNeedChange'));
  expect(cover).toHaveBeenCalledTimes(1);
  await comeBack();
  expect(cover).not.toHaveBeenCalled();
});
