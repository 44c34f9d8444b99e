import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { LGButton } from '../../../ui/views/LGButton';
import { AccountPage } from '../kit/AccountPage';
import { ACCOUNT_COLORS, AccountStyles } from '../kit/AccountStyles';
import { PhoneCodeForm } from '../kit/PhoneCodeForm';
import { ForgetPasswordStore } from './ForgetPasswordStore';

@observer
export class ForgetPasswordScreen extends BaseScreen<{ phoneNumber: string }> {
  store = new ForgetPasswordStore();

  render() {
    const { store } = this;
    return (
      <AccountPage title="账号找回">
        <PhoneCodeForm store={store} phoneNumber={this.params.phoneNumber} />
        <LGButton colors={ACCOUNT_COLORS} style={AccountStyles.loginButton} disabled={store.buttonDisable} onPress={store.onNextStep}>
          下一步
        </LGButton>
      </AccountPage>
    );
  }
}
