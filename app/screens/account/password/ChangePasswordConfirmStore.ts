import { UserApi } from '../api';
import { ChangedPasswordStore } from './ChangedPasswordStore';

export class ChangePasswordConfirmStore extends ChangedPasswordStore {
  onConfirm = (phone: string, code: string) => this.change(() => UserApi.resetPassword(phone, code, this.newPassword));
}
