import { Modal } from '@ant-design/react-native';
import { endLogin } from '../../services/session/login';
import { setScreens } from '../window/screens';
import { ModalAlert, ModalType } from './ModalAlert';
import { kitNotice } from './notice';

type Options = Parameters<typeof ModalAlert>[0];

function buttonsOf(options: Options) {
  const alert = jest.spyOn(Modal, 'alert').mockReturnValue(0);
  ModalAlert(options);
  return alert.mock.lastCall![2]!;
}

test.each<[Options, string[]]>([
  [{}, ['取消', '确定']],
  [{ confirmStr: '', cancelStr: '返回' }, ['返回', '确定']],
  [{ type: ModalType.onlyOne, confirmStr: '知道了', cancelStr: '返回' }, ['知道了']],
])('%j has the buttons %j', (options, texts) => {
  expect(buttonsOf(options).map(({ text }) => text)).toEqual(texts);
});

test('a confirmation that is pressed twice while the dialog fades is given once', () => {
  const [onPress, cancelOnPress] = [jest.fn(), jest.fn()];
  const [cancel, confirm] = buttonsOf({ onPress, cancelOnPress });
  confirm.onPress!();
  confirm.onPress!();
  cancel.onPress!();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(cancelOnPress).not.toHaveBeenCalled();
});

test('a notice that opens another screen closes questions as the back key would, but no message', () => {
  const leaving: (() => void)[] = [];
  setScreens({ navigate() {}, screenInFront: () => ({ isInFront: () => true, onLeave: (run) => (leaving.push(run), () => {}) }) });
  const [cancelOnPress, onPress] = [jest.fn(), jest.fn()];
  const [, confirm] = buttonsOf({ onPress, cancelOnPress });
  buttonsOf({ type: ModalType.onlyOne, onPress });
  for (const leave of leaving) leave();
  confirm.onPress!();
  expect(cancelOnPress).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
});

test('of several messages with one title only the first one opens, until it has been read', () => {
  const alert = jest.spyOn(Modal, 'alert').mockReturnValue(0).mockClear();
  for (const place of ['a', 'b', 'c']) kitNotice.alert('系统异常', place);
  expect(alert).toHaveBeenCalledTimes(1);
  alert.mock.lastCall![2]![0].onPress!();
  kitNotice.alert('系统异常', 'd');
  expect(alert).toHaveBeenCalledTimes(2);
  endLogin();
  kitNotice.alert('系统异常', 'e');
  expect(alert).toHaveBeenCalledTimes(3);
});
