import { computed } from 'mobx';
import { MineApi } from '../mine/api';
import { ChangedPasswordStore } from './ChangedPasswordStore';

export class ChangePasswordStore extends ChangedPasswordStore {
  @computed get password() {
    return this.text('password');
  }

  protected missing() {
    return this.password ? undefined : '请输入原密码';
  }

  onNextStep = () => this.change(() => MineApi.resetPwdByOldPwd(this.password, this.newPassword));
}
