import { action } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import { UserApi } from '../api';
import { PhoneCodeStore } from '../kit/PhoneCodeStore';
import { logIn } from './logIn';

export class CodeLoginStore extends PhoneCodeStore {
  constructor() {
    super('login');
  }

  @action.bound async onLogin() {
    if (!this.check()) return notice.text('手机号或验证码格式不正确');
    await logIn(() => UserApi.loginBySmsCode(this.phoneNumber, this.codeNumber), this.retry);
  }

  private retry = async () => {
    await rxdb.destroy();
    await this.onLogin();
  };

  onPasswordLogin = () => navigate('PasswordLoginScreen', { phoneNumber: this.phoneNumber });

  onRegister = () => navigate('UserRegisterScreen', { phoneNumber: this.phoneNumber });
}
