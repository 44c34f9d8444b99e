import { resettingPassword } from '../kit/changingLogin';
import { ChangedPasswordStore } from './ChangedPasswordStore';

export class ChangePasswordConfirmStore extends ChangedPasswordStore {
  private readonly resetting = resettingPassword();

  onConfirm = (phone: string, code: string) =>
    this.change((endSession) => this.resetting({ phone, code, password: this.newPassword }, endSession));
}
