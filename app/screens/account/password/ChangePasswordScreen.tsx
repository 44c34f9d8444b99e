import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import DynamicForm from '../../../forms';
import { AccountInput } from '../../../forms/AccountInput';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { theme } from '../../../ui/theme';
import { AccountFormPage } from '../kit/AccountFormPage';
import { AccountStyles } from '../kit/AccountStyles';
import { AccountButton, AccountLink } from '../kit/buttons';
import { ChangePasswordStore } from './ChangePasswordStore';
import { newPasswordFields } from './newPasswordFields';

@observer
export class ChangePasswordScreen extends BaseScreen {
  store = new ChangePasswordStore();

  render() {
    const { store } = this;
    return (
      <AccountFormPage>
        <Text style={styles.phone}>{userInfo?.phone}</Text>
        <DynamicForm ref={store.onFormRef} style={AccountStyles.form}>
          <AccountInput id="password" isPassword placeholder="请输入原密码" textContentType="password" />
          {newPasswordFields}
        </DynamicForm>
        <View style={AccountStyles.links}>
          <AccountLink title="忘记密码" onPress={() => navigate('VerifyPhoneNumberScreen')} />
        </View>
        <AccountButton title="完成" disabled={store.buttonDisable} onPress={store.onNextStep} />
      </AccountFormPage>
    );
  }
}

const styles = StyleSheet.create({
  phone: { marginVertical: 12, fontSize: 22, fontWeight: '500', fontVariant: ['tabular-nums'], color: theme.color_text_base },
});
