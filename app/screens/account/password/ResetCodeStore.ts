import { sendAndClose } from '../../../navigation/sendAndClose';
import { UserApi } from '../api';
import { PhoneCodeStore } from '../kit/PhoneCodeStore';

/** Base class for page stores that verify the phone number before the next screen sets a new password. */
export class ResetCodeStore extends PhoneCodeStore {
  constructor() {
    super('resetPwd');
  }

  protected async verify(next: 'ResetPasswordScreen' | 'ChangePasswordConfirmScreen') {
    const { phoneNumber: phone, codeNumber: code } = this;
    await sendAndClose({
      working: '验证码验证中...',
      send: () => UserApi.verifyCode(phone, code),
      done: '验证成功',
      close: (screen) => screen.navigate(next, { phone, code }),
    });
  }
}
