import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AccountFormPage } from '../kit/AccountFormPage';
import { AccountButton } from '../kit/buttons';
import { PhoneCodeForm } from '../kit/PhoneCodeForm';
import { MineUserStore } from '../mine/MineUserStore';
import { ResetCodeStore } from './ResetCodeStore';

class VerifyPhoneNumberStore extends ResetCodeStore {
  onNext = () => this.verify('ChangePasswordConfirmScreen');
}

@observer
export class VerifyPhoneNumberScreen extends BaseScreen {
  store = new VerifyPhoneNumberStore();

  render() {
    const { store } = this;
    return (
      <AccountFormPage>
        <PhoneCodeForm store={store} phoneNumber={MineUserStore.known.phone} areaCode />
        <AccountButton title="下一步" disabled={store.buttonDisable} onPress={store.onNext} />
      </AccountFormPage>
    );
  }
}
