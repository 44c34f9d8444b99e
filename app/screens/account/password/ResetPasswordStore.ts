import { action } from 'mobx';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { resettingPassword } from '../kit/changingLogin';
import { NewPasswordStore } from '../kit/NewPasswordStore';

export class ResetPasswordStore extends NewPasswordStore {
  private readonly resetting = resettingPassword();

  @action.bound async onNextStep() {
    const values = this.submit();
    if (!values) return;
    const { phone, code } = this;
    await sendAndClose({
      working: '密码重置中...',
      send: (screen) => this.resetting({ phone, code, password: values.password }, () => screen.navigate('PasswordLoginScreen')),
      done: '密码已重置,请重新登录',
      close: (screen) => screen.navigate('PasswordLoginScreen'),
    });
  }
}
