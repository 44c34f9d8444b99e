import { Modal, Toast } from '@ant-design/react-native';
import { screenInFront } from '../../../navigation/NavigationService';
import { goesWithScreen } from '../../../ui/dialogs/ModalAlert';
import { LazyRequest } from '../../../ui/loading/attempt';
import { MineApi } from '../mine/api';

const TITLE = '更改手机号前需要验证你的登录密码';
const MESSAGE = '如果忘记原密码，请点击“修改密码”“忘记密码”，设置新密码后，重新登录后更换手机号码';

export class ChangePhoneStore {
  /** Changing the phone number requires the password. */
  askPassword = () => {
    const buttons = [{ text: '取消' }, { text: '验证', onPress: (pwd: string) => void this.checkPassword(pwd) }];
    goesWithScreen(Modal.prompt(TITLE, MESSAGE, buttons as never, 'secure-text', '', ['', '请输入登录密码']));
  };

  checkPassword(pwd: string) {
    const screen = screenInFront();
    return LazyRequest(async () => {
      if (await MineApi.checkOldPwdCorrect(pwd)) screen.navigate('ChangePhoneConfirmScreen', { pwd });
      else Toast.fail('密码错误', 3, undefined, false);
    });
  }
}
