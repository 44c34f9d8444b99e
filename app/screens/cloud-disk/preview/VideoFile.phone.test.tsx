import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { lockToLandscape, lockToPortrait } from '../../../native/orientation';
import { VideoFile } from './VideoFile';

jest.mock('../../../native/orientation', () => ({ canTurn: true, lockToPortrait: jest.fn(), lockToLandscape: jest.fn() }));
jest.mock('expo-video', () => {
  const player = { play() {}, pause() {}, addListener: () => ({ remove() {} }) };
  return { useVideoPlayer: () => player, VideoView: () => null };
});

const Stack = createStackNavigator<Record<string, undefined>>();
const Film = () => <VideoFile title="公开课" url="https://files/1.mp4" load={async () => {}} userAgent="" renderMenu={() => null} />;
const Other = () => null;

test.each([
  ['closed', 'goBack'],
  ['covered by another screen', 'navigate'],
] as const)('a film that was turned and is %s leaves the app in portrait', async (_how, move) => {
  const app = createNavigationContainerRef<Record<string, undefined>>();
  render(
    <NavigationContainer ref={app}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Other" component={Other} />
        <Stack.Screen name="Film" component={Film} />
        <Stack.Screen name="Notice" component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => app.navigate('Film'));
  fireEvent.press(await screen.findByLabelText('全屏'));
  expect(lockToLandscape).toHaveBeenCalled();
  jest.mocked(lockToPortrait).mockClear();
  act(() => (move === 'goBack' ? app.goBack() : app.navigate('Notice')));
  expect(lockToPortrait).toHaveBeenCalled();
});
