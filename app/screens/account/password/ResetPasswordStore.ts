import { action } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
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
    const screen = screenInFront();
    if (!(await attempt('密码重置中...', () => UserApi.resetPassword(this.phone, this.code, values.password)))) return;
    await showSuccess('密码已重置,请重新登录');
    screen.navigate('PasswordLoginScreen');
  }
}
