import { action, computed } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { RegExp } from '../../../services/utils';
import { UserApi } from '../api';
import { FormStore } from '../kit/FormStore';
import { logIn } from './logIn';

export class PasswordLoginStore extends FormStore {
  @computed get phoneNumber() {
    return this.text('phoneNumber');
  }

  @computed get passwordString() {
    return this.text('passwordString');
  }

  @computed get buttonDisable() {
    return !this.phoneNumber || !this.passwordString;
  }

  @action.bound async onLogin() {
    if (!this.check()) return this.setShowError(true);
    await logIn(() => UserApi.login(this.phoneNumber, this.passwordString), this.onLogin);
  }

  codeLogin = () => navigate('CodeLoginScreen', { phoneNumber: this.phoneNumber });

  onRegister = () => navigate('UserRegisterScreen', { phoneNumber: this.phoneNumber });

  onForgetPassword = () =>
    navigate('ForgetPasswordScreen', { phoneNumber: RegExp.mobilePhone.test(this.phoneNumber) ? this.phoneNumber : '' });
}
