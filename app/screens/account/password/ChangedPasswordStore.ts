import { computed } from 'mobx';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { notice } from '../../../services/notices/notice';
import { RegExp } from '../../../services/utils';
import { FormStore } from '../kit/FormStore';
import { SessionService } from '../SessionService';

/** Base class for page stores that change the password of a signed-in user. Errors are shown on submission. */
export class ChangedPasswordStore extends FormStore {
  @computed get newPassword() {
    return this.text('newPassword');
  }

  @computed get newPasswordConfirm() {
    return this.text('newPasswordConfirm');
  }

  @computed get buttonDisable() {
    return !this.newPassword || !this.newPasswordConfirm;
  }

  /** Further errors of the form. */
  protected missing(): string | undefined {
    return undefined;
  }

  private fault() {
    if (this.newPassword !== this.newPasswordConfirm) return '两次密码输入不一致';
    return this.missing() ?? (RegExp.password.test(this.newPassword) ? undefined : '密码不符合要求');
  }

  /** A new password ends all sessions, including this one. The request may also end it, by what it gets. */
  protected async change(request: (endSession: () => void) => Promise<unknown>) {
    const fault = this.fault();
    if (fault) return notice.text(fault);
    const endSession = () => SessionService.logout(false, 'PasswordLoginScreen');
    await sendAndClose({ working: '密码重置中...', send: () => request(endSession), done: '密码修改成功', close: endSession });
  }
}
