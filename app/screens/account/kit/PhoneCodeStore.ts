import { action, computed } from 'mobx';
import { attempt } from '../../../ui/loading/attempt';
import { type SmsPurpose, UserApi } from '../api';
import { FormStore } from './FormStore';
import type { SmsCodeHandle } from './SmsCodeInput';

/** Base class for page stores that verify a phone number with an SMS code. */
export class PhoneCodeStore extends FormStore {
  private smsInput: SmsCodeHandle | null = null;

  constructor(private readonly purpose: SmsPurpose) {
    super();
  }

  @computed get phoneNumber() {
    return this.text('phoneNumber');
  }

  @computed get codeNumber() {
    return this.text('codeNumber');
  }

  @computed get buttonDisable() {
    return !this.phoneNumber || !this.codeNumber;
  }

  onSmsRef = (input: SmsCodeHandle | null) => {
    this.smsInput = input;
  };

  @action.bound async getCode() {
    // From now on an invalid number is marked.
    this.setShowError(true);
    if (!this.check(['phoneNumber'])) return;
    if (await attempt('验证码获取中...', () => UserApi.getVerifyCode(this.phoneNumber, this.purpose))) this.smsInput?.onInterval();
  }
}
