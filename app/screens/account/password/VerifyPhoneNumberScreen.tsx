import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { LGButton } from '../../../ui/views/LGButton';
import { AccountFormPage } from '../kit/AccountFormPage';
import { ACCOUNT_COLORS, AccountStyles } from '../kit/AccountStyles';
import { PhoneCodeForm } from '../kit/PhoneCodeForm';
import { MineUserStore } from '../mine/MineUserStore';
import { VerifyPhoneNumberStore } from './VerifyPhoneNumberStore';

@observer
export class VerifyPhoneNumberScreen extends BaseScreen {
  store = new VerifyPhoneNumberStore();

  render() {
    const { store } = this;
    return (
      <AccountFormPage>
        <PhoneCodeForm store={store} phoneNumber={MineUserStore.known.phone} areaCode />
        <LGButton colors={ACCOUNT_COLORS} style={AccountStyles.loginButton} disabled={store.buttonDisable} onPress={store.onNext}>
          下一步
        </LGButton>
      </AccountFormPage>
    );
  }
}
