import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AccountPage } from '../kit/AccountPage';
import { AccountButton } from '../kit/buttons';
import { PhoneCodeForm } from '../kit/PhoneCodeForm';
import { ResetCodeStore } from './ResetCodeStore';

class ForgetPasswordStore extends ResetCodeStore {
  onNextStep = async () => {
    if (this.check()) await this.verify('ResetPasswordScreen');
  };
}

@observer
export class ForgetPasswordScreen extends BaseScreen<{ phoneNumber: string }> {
  store = new ForgetPasswordStore();

  render() {
    const { store } = this;
    return (
      <AccountPage title="账号找回">
        <PhoneCodeForm store={store} phoneNumber={this.params.phoneNumber} />
        <AccountButton title="下一步" disabled={store.buttonDisable} onPress={store.onNextStep} />
      </AccountPage>
    );
  }
}
