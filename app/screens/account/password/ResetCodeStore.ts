import { screenInFront } from '../../../navigation/NavigationService';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
import { UserApi } from '../api';
import { PhoneCodeStore } from '../kit/PhoneCodeStore';

/** Base class for page stores that verify the phone number before the next screen sets a new password. */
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
