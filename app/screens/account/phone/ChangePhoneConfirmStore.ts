import { action } from 'mobx';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { PhoneCodeStore } from '../kit/PhoneCodeStore';
import { MineApi } from '../mine/api';
import { SessionService } from '../SessionService';

export class ChangePhoneConfirmStore extends PhoneCodeStore {
  constructor(private readonly pwd = '') {
    super('resetPhone');
  }

  @action.bound async onConfirm() {
    const { phoneNumber: phone, codeNumber: code, pwd } = this;
    await sendAndClose({
      working: '提交中...',
      send: () => MineApi.resetPhone({ phone, code, pwd }),
      done: '更换手机号码成功',
      close: () => SessionService.logout(false),
    });
  }
}
