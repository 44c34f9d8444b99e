import { observer } from 'mobx-react';
import DynamicForm from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { LGButton } from '../../../ui/views/LGButton';
import { AccountInput } from '../../../forms/AccountInput';
import { AccountPage } from '../kit/AccountPage';
import { ACCOUNT_COLORS, AccountStyles } from '../kit/AccountStyles';
import { NEW_PASSWORD_RULES } from '../kit/fields';
import { PasswordHint } from '../kit/PasswordHint';
import { ResetPasswordStore } from './ResetPasswordStore';

@observer
export class ResetPasswordScreen extends BaseScreen<{ phone: string; code: string }> {
  store = new ResetPasswordStore(this.params.phone, this.params.code);

  render() {
    const { store } = this;
    return (
      <AccountPage title="重置密码">
        <DynamicForm ref={store.onFormRef} style={AccountStyles.form}>
          <AccountInput
            id="password"
            isPassword
            placeholder="设置新密码"
            returnKeyType="next"
            rules={NEW_PASSWORD_RULES}
            showError={store.showError}
          />
          <PasswordHint />
          <AccountInput
            id="passwordConfirm"
            isPassword
            placeholder="确认密码"
            enablesReturnKeyAutomatically
            returnKeyType="done"
            rules={store.confirmRules}
            showError={store.showError}
            style={AccountStyles.nextField}
          />
        </DynamicForm>
        <LGButton colors={ACCOUNT_COLORS} style={AccountStyles.loginButton} onPress={store.onNextStep}>
          完成
        </LGButton>
      </AccountPage>
    );
  }
}
