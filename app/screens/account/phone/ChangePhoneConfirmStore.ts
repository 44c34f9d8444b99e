import { action } from 'mobx';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
import { PhoneCodeStore } from '../kit/PhoneCodeStore';
import { MineApi } from '../mine/api';
import { SessionService } from '../SessionService';

export class ChangePhoneConfirmStore extends PhoneCodeStore {
  constructor(private readonly pwd = '') {
    super('resetPhone');
  }

  @action.bound async onConfirm() {
    const { phoneNumber: phone, codeNumber: code, pwd } = this;
    if (!(await attempt('提交中...', () => MineApi.resetPhone({ phone, code, pwd })))) return;
    await showSuccess('更换手机号码成功');
    await SessionService.logout(false);
  }
}
