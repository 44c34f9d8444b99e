import { Provider } from '@ant-design/react-native';
import { fireEvent, render } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import * as seat from '../../../native/callSeat';
import { AppStore, CalledParty } from '../../../services/AppStore';
import { noteTouch } from '../../../ui/touch/lastTouch';
import { DialWaySheet } from './DialWaySheet';

test('a second tap does not hang up what the first one began', async () => {
  const callout = jest.spyOn(seat, 'callout').mockResolvedValue(undefined);
  jest.spyOn(seat, 'isBusy').mockReturnValue(false);
  const hangUp = jest.spyOn(seat, 'hangUp').mockResolvedValue(undefined);
  const callingOptions = () => ({ key: 'f1', name: '李建军', familyId: 'f1' });
  AppStore.setCallRegistered(true);
  AppStore.offerCall(CalledParty.parent, { phone: '13900139000', id: 'f1', name: '李建军', callingOptions });

  const sheet = render(<DialWaySheet />, { wrapper: Provider });
  const way = sheet.getByText('外呼系统拨打');
  fireEvent.press(way);
  fireEvent.press(way);
  expect(callout).toHaveBeenCalledTimes(1);
  expect(hangUp).not.toHaveBeenCalled();
});

test('a double tap on a number leaves the sheet open', () => {
  const now = jest.spyOn(Date, 'now');
  const touch = (time: number) => {
    now.mockReturnValue(time);
    noteTouch({ nativeEvent: { pageX: 100, pageY: 200 } } as GestureResponderEvent);
  };
  touch(0);
  AppStore.setCallVisible(true);
  const backdrop = render(<DialWaySheet />, { wrapper: Provider }).getByLabelText('关闭');
  touch(200);
  fireEvent.press(backdrop);
  expect(AppStore.callVisible).toBe(true);
  touch(1000);
  fireEvent.press(backdrop);
  expect(AppStore.callVisible).toBe(false);
  now.mockRestore();
});
