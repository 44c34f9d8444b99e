import { action, observable } from 'mobx';
import { navigate, screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import { LazyRequest } from '../../../ui/loading/attempt';
import type { AgreementType } from '../AgreementType';
import { type ProtocolInfo, UserApi } from '../api';
import { PhoneCodeStore } from '../kit/PhoneCodeStore';

export class UserRegisterStore extends PhoneCodeStore {
  @observable accessor agree = false;
  private readonly protocolCache = new Map<AgreementType, ProtocolInfo>();

  constructor() {
    super('registration');
  }

  @action.bound setAgreement() {
    this.agree = !this.agree;
  }

  @action.bound readAgreement(type: AgreementType) {
    const known = this.protocolCache.get(type);
    const screen = screenInFront();
    if (known) return this.toAgreementScreen(screen, type, known);
    return LazyRequest(async () => {
      const protocol = await UserApi.getProtocol(type);
      this.protocolCache.set(type, protocol);
      this.toAgreementScreen(screen, type, protocol);
    }, '协议获取中...');
  }

  private toAgreementScreen(screen: ReturnType<typeof screenInFront>, type: AgreementType, { url }: ProtocolInfo) {
    screen.navigate('UserRegisterAgreementScreen', { url, type, agree: this.agree, setAgreement: this.setAgreement });
  }

  /** The code is checked by the platform when the registration is sent, not before. */
  @action.bound nextStep() {
    const values = this.check();
    if (!values) return;
    if (!this.agree) return notice.text('未勾选服务协议和隐私政策', 2);
    navigate('SettingInfoScreen', { phoneNumber: values.phoneNumber, codeNumber: values.codeNumber });
  }
}
