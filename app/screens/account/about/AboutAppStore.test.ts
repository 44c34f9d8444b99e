import { setNotice } from '../../../services/notices/notice';
import { updater } from '../../../services/updates/updater';
import { questions } from '../../../ui/dialogs/closeUnasked';
import { AboutAppStore } from './AboutAppStore';

test('whoever looks for an update while another tab holds a half-filled form is told why it waits', async () => {
  const alert = jest.fn();
  setNotice({ fail: () => {}, text: () => {}, loading: () => () => {}, alert });
  jest.spyOn(updater, 'checkVersion').mockResolvedValue(true);
  const { checkVersion } = new AboutAppStore();
  const isHalfFilled = jest.fn(() => true);
  questions.set(isHalfFilled, 'form');
  await checkVersion();
  expect(alert.mock.calls).toEqual([['', expect.stringContaining('有新版本')]]);
  isHalfFilled.mockReturnValue(false);
  await checkVersion();
  expect(alert).toHaveBeenCalledTimes(1);
});
