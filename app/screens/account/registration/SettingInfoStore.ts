import { action } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { attempt } from '../../../ui/loading/attempt';
import { UserApi } from '../api';
import { changingLogin } from '../kit/changingLogin';
import { NewPasswordStore } from '../kit/NewPasswordStore';

export class SettingInfoStore extends NewPasswordStore {
  private readonly registering = changingLogin(UserApi.register);

  @action.bound async goToMain() {
    const values = this.submit();
    if (!values) return;
    const { phone, code } = this;
    const { username, password } = values;
    const registration = { phone, code, name: username.trim(), password, agreeProtocol: true } as const;
    const logIn = (login: { phone: string; password: string }) =>
      navigate('PasswordLoginScreen', { type: 'login', phone: login.phone, password: login.password });
    const isDone = await attempt('设置中...', () => this.registering(registration, logIn));
    if (isDone) logIn(registration);
  }
}
