import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { AttendanceStatisticsApi } from '../AttendanceStatisticsApi';
import { DayStatisticsView } from './DayStatisticsView';
import { DepartmentStore } from './DepartmentStore';

globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

test('back from the colleagues who have come, the head of the school sees as many in the figures of the day', async () => {
  const { signIn } = connectSandbox();
  await signIn(1);
  let haveAttendanceCount = 2;
  jest
    .spyOn(AttendanceStatisticsApi, 'getRecordRealTimeTtatistics')
    .mockImplementation(async () => ({ shouldHaveAttendanceCount: 22, haveAttendanceCount }));
  const store = new DepartmentStore(true);
  await store.load();
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef<{ figures: undefined; colleagues: undefined }>();
  const app = (
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="figures">{() => <DayStatisticsView tabLabel="当日统计" store={store} />}</Stack.Screen>
        <Stack.Screen name="colleagues">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  await act(async () => void render(app));
  expect(screen.getByText('2 / 22')).toBeTruthy();
  await act(async () => navigation.navigate('colleagues'));
  haveAttendanceCount = 3;
  await act(async () => navigation.goBack());
  expect(screen.getByText('3 / 22')).toBeTruthy();
});
