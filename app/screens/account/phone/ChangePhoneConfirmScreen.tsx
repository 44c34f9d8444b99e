import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { LGButton } from '../../../ui/views/LGButton';
import { AccountFormPage } from '../kit/AccountFormPage';
import { ACCOUNT_COLORS, AccountStyles } from '../kit/AccountStyles';
import { PhoneCodeForm } from '../kit/PhoneCodeForm';
import { ChangePhoneConfirmStore } from './ChangePhoneConfirmStore';

@observer
export class ChangePhoneConfirmScreen extends BaseScreen<{ pwd: string }> {
  store = new ChangePhoneConfirmStore(this.params.pwd);

  render() {
    const { store } = this;
    return (
      <AccountFormPage title="请输入新手机号并验证">
        <PhoneCodeForm store={store} areaCode />
        <LGButton colors={ACCOUNT_COLORS} style={AccountStyles.loginButton} disabled={store.buttonDisable} onPress={store.onConfirm}>
          完成
        </LGButton>
      </AccountFormPage>
    );
  }
}
