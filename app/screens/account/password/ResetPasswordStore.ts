import { action } from 'mobx';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { UserApi } from '../api';
import { NewPasswordStore } from '../kit/NewPasswordStore';

export class ResetPasswordStore extends NewPasswordStore {
  constructor(
    private readonly phone = '',
    private readonly code = '',
  ) {
    super();
  }

  @action.bound async onNextStep() {
    const values = this.submit();
    if (!values) return;
    await sendAndClose({
      working: '密码重置中...',
      send: () => UserApi.resetPassword(this.phone, this.code, values.password),
      done: '密码已重置,请重新登录',
      close: (screen) => screen.navigate('PasswordLoginScreen'),
    });
  }
}
