import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AccountFormPage } from '../kit/AccountFormPage';
import { AccountButton } from '../kit/buttons';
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
        <AccountButton title="完成" disabled={store.buttonDisable} onPress={store.onConfirm} />
      </AccountFormPage>
    );
  }
}
