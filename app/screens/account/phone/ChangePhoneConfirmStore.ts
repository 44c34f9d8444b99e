import { action } from 'mobx';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { changingLogin } from '../kit/changingLogin';
import { PhoneCodeStore } from '../kit/PhoneCodeStore';
import { MineApi } from '../mine/api';
import { SessionService } from '../SessionService';

export class ChangePhoneConfirmStore extends PhoneCodeStore {
  private readonly changing = changingLogin(({ phone, code, password }: { phone: string; code: string; password: string }) =>
    MineApi.resetPhone({ phone, code, pwd: password }),
  );

  constructor(private readonly pwd = '') {
    super('resetPhone');
  }

  @action.bound async onConfirm() {
    const { phoneNumber: phone, codeNumber: code, pwd: password } = this;
    const endSession = () => SessionService.logout(false);
    await sendAndClose({
      working: '提交中...',
      send: () => this.changing({ phone, code, password }, endSession),
      done: '更换手机号码成功',
      close: endSession,
    });
  }
}
