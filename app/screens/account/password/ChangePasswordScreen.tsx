import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import DynamicForm from '../../../forms';
import { AccountInput } from '../../../forms/AccountInput';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { theme } from '../../../ui/theme';
import { LGButton } from '../../../ui/views/LGButton';
import { AccountFormPage } from '../kit/AccountFormPage';
import { ACCOUNT_COLORS, AccountStyles } from '../kit/AccountStyles';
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
          <TouchableOpacity onPress={() => navigate('VerifyPhoneNumberScreen')} accessibilityRole="button">
            <Text style={AccountStyles.link}>忘记密码</Text>
          </TouchableOpacity>
        </View>
        <LGButton colors={ACCOUNT_COLORS} style={AccountStyles.loginButton} disabled={store.buttonDisable} onPress={store.onNextStep}>
          完成
        </LGButton>
      </AccountFormPage>
    );
  }
}

const styles = StyleSheet.create({
  phone: { marginVertical: 12, fontSize: 22, fontWeight: '500', fontVariant: ['tabular-nums'], color: theme.color_text_base },
});
