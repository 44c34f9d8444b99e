import { handleBackPress } from './handleBackPress';
import { showSystemToast } from './native/systemToast';
import { AppStore } from './services/AppStore';

jest.mock('./native/systemToast', () => ({ showSystemToast: jest.fn() }));

test('only the contacts home asks for a second press, and forgets the first one after two seconds', () => {
  jest.useFakeTimers();
  AppStore.setCurrentRoute({ screenName: 'FriendsScreen' });
  expect(handleBackPress()).toBe(false);
  AppStore.setCurrentRoute({ screenName: 'ContactsHomeScreen' });
  const pressAfter = (milliseconds: number) => {
    jest.advanceTimersByTime(milliseconds);
    return handleBackPress();
  };
  expect([0, 2001, 2000].map(pressAfter)).toEqual([true, true, false]);
  expect(showSystemToast).toHaveBeenCalledTimes(2);
});
