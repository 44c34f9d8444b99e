import { observer } from 'mobx-react';
import DynamicForm from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AccountPage } from '../kit/AccountPage';
import { AccountStyles } from '../kit/AccountStyles';
import { AccountButton } from '../kit/buttons';
import { chosenPasswordRows } from '../kit/chosenPasswordRows';
import { ResetPasswordStore } from './ResetPasswordStore';

@observer
export class ResetPasswordScreen extends BaseScreen<{ phone: string; code: string }> {
  store = new ResetPasswordStore(this.params.phone, this.params.code);

  render() {
    const { store } = this;
    return (
      <AccountPage title="重置密码">
        <DynamicForm ref={store.onFormRef} style={AccountStyles.form}>
          {chosenPasswordRows(store, '设置新密码')}
        </DynamicForm>
        <AccountButton title="完成" onPress={store.onNextStep} />
      </AccountPage>
    );
  }
}
