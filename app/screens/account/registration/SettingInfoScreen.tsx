import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import DynamicForm from '../../../forms';
import { AccountInput } from '../../../forms/AccountInput';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { RegExp } from '../../../services/utils';
import { AccountPage } from '../kit/AccountPage';
import { AccountStyles } from '../kit/AccountStyles';
import { AccountButton } from '../kit/buttons';
import { chosenPasswordRows } from '../kit/chosenPasswordRows';
import { SettingInfoStore } from './SettingInfoStore';

const NAME_RULES = [
  { pattern: RegExp.username, message: '请输入正确的姓名' },
  { required: true, message: '姓名不能为空' },
];

@observer
export class SettingInfoScreen extends BaseScreen<{ phoneNumber: string; codeNumber: string }> {
  store = new SettingInfoStore(this.params.phoneNumber, this.params.codeNumber);

  render() {
    const { store } = this;
    return (
      <AccountPage title="个人设置">
        <DynamicForm ref={store.onFormRef} style={AccountStyles.form}>
          <AccountInput id="username" placeholder="请填写真实姓名" rules={NAME_RULES} showError={store.showError} />
          <View style={styles.space} />
          {chosenPasswordRows(store, '请输入密码')}
        </DynamicForm>
        <AccountButton title="注册并登录" onPress={store.goToMain} />
      </AccountPage>
    );
  }
}

const styles = StyleSheet.create({ space: { height: 20 } });
