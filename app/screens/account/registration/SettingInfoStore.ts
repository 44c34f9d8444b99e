import { action } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { attempt } from '../../../ui/attempt';
import { UserApi } from '../api';
import { NewPasswordStore } from '../kit/NewPasswordStore';

export class SettingInfoStore extends NewPasswordStore {
  constructor(
    private readonly phone = '',
    private readonly code = '',
  ) {
    super();
  }

  @action.bound async goToMain() {
    const values = this.submit();
    if (!values) return;
    const { phone, code } = this;
    const { username, password } = values;
    const registration = { phone, code, name: username.trim(), password, agreeProtocol: true } as const;
    if (await attempt('设置中...', () => UserApi.register(registration)))
      navigate('PasswordLoginScreen', { type: 'login', phone, password });
  }
}
