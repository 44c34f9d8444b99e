import { computed } from 'mobx';
import { changingLogin } from '../kit/changingLogin';
import { MineApi } from '../mine/api';
import { ChangedPasswordStore } from './ChangedPasswordStore';

export class ChangePasswordStore extends ChangedPasswordStore {
  private readonly changing = changingLogin(({ old, password }: { phone: string; old: string; password: string }) =>
    MineApi.resetPwdByOldPwd(old, password),
  );

  @computed get password() {
    return this.text('password');
  }

  protected missing() {
    return this.password ? undefined : '请输入原密码';
  }

  onNextStep = () =>
    this.change((endSession) => this.changing({ phone: userInfo!.phone, old: this.password, password: this.newPassword }, endSession));
}
