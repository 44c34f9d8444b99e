import { action, observable } from 'mobx';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { RegExp } from '../../../services/utils';
import { MineApi } from './api';
import { MineUserStore } from './MineUserStore';

const isValid = (email: string) => !email || RegExp.email.test(email);

export class EditEmailStore {
  @observable accessor errorTip = '';
  private email = MineUserStore.userData.email ?? '';

  @action.bound setEmail(text: string) {
    // Blanks come along when an address is pasted.
    this.email = text.trim();
    this.errorTip = isValid(this.email) ? '' : '邮箱格式不正确';
  }

  onSave = async () => {
    const { email } = this;
    if (!isValid(email)) return;
    const send = email ? MineApi.modifyUserData : MineApi.clearEmail;
    await sendAndClose({ working: '提交中', send: () => MineUserStore.save({ email }, send) });
  };
}
