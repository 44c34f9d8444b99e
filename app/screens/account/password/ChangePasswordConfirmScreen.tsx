import { observer } from 'mobx-react';
import DynamicForm from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AccountFormPage } from '../kit/AccountFormPage';
import { AccountStyles } from '../kit/AccountStyles';
import { AccountButton } from '../kit/buttons';
import { resettingPassword } from '../kit/changingLogin';
import { ChangedPasswordStore } from './ChangedPasswordStore';
import { newPasswordFields } from './newPasswordFields';

class ChangePasswordConfirmStore extends ChangedPasswordStore {
  private readonly resetting = resettingPassword();

  onConfirm = (phone: string, code: string) =>
    this.change((endSession) => this.resetting({ phone, code, password: this.newPassword }, endSession));
}

@observer
export class ChangePasswordConfirmScreen extends BaseScreen<{ phone: string; code: string }> {
  store = new ChangePasswordConfirmStore();

  render() {
    const { phone = '', code = '' } = this.params;
    const { onFormRef, buttonDisable, onConfirm } = this.store;
    return (
      <AccountFormPage>
        <DynamicForm ref={onFormRef} style={AccountStyles.form}>
          {newPasswordFields}
        </DynamicForm>
        <AccountButton title="提交" disabled={buttonDisable} onPress={() => void onConfirm(phone, code)} />
      </AccountFormPage>
    );
  }
}
