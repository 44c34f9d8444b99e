import { screenInFront } from '../../../navigation/NavigationService';
import { attempt, showSuccess } from '../../../ui/attempt';
import { UserApi } from '../api';
import { PhoneCodeStore } from '../kit/PhoneCodeStore';

/** Base of the page stores that prove the phone number before a new password is set on the next screen. */
export class ResetCodeStore extends PhoneCodeStore {
  constructor() {
    super('resetPwd');
  }

  protected async verify(next: 'ResetPasswordScreen' | 'ChangePasswordConfirmScreen') {
    const { phoneNumber: phone, codeNumber: code } = this;
    const screen = screenInFront();
    if (!(await attempt('验证码验证中...', () => UserApi.verifyCode(phone, code)))) return;
    await showSuccess('验证成功');
    screen.navigate(next, { phone, code });
  }
}
