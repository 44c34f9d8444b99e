import { observer } from 'mobx-react';
import DynamicForm from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { LGButton } from '../../../ui/views/LGButton';
import { AccountFormPage } from '../kit/AccountFormPage';
import { ACCOUNT_COLORS, AccountStyles } from '../kit/AccountStyles';
import { ChangePasswordConfirmStore } from './ChangePasswordConfirmStore';
import { newPasswordFields } from './newPasswordFields';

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
        <LGButton
          colors={ACCOUNT_COLORS}
          style={AccountStyles.loginButton}
          disabled={buttonDisable}
          onPress={() => void onConfirm(phone, code)}
        >
          提交
        </LGButton>
      </AccountFormPage>
    );
  }
}
