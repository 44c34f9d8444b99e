import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import DynamicForm from '../../../forms';
import { AccountInput } from '../../../forms/AccountInput';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';
import { AccountStyles } from '../kit/AccountStyles';
import { AccountButton, AccountLink } from '../kit/buttons';
import { PHONE_FIELD } from '../kit/fields';
import { LoginLayout } from '../kit/LoginLayout';
import { PasswordLoginStore } from './PasswordLoginStore';

interface Params {
  phoneNumber?: string;
  /** "login" logs in at once, with `phone` and `password`. */
  type?: string;
  phone?: string;
  password?: string;
}

const PASSWORD_RULES = [{ required: true, message: '密码不能为空' }];

@observer
export class PasswordLoginScreen extends BaseScreen<Params> {
  store = new PasswordLoginStore();

  onFocus = () => {
    const { type, phone, password, phoneNumber } = this.props.route.params ?? {};
    if (type !== 'login' && !phoneNumber) return;
    // Otherwise returning to this screen would log in again or overwrite what was typed since.
    this.props.navigation.setParams({ type: undefined, phone: undefined, password: undefined, phoneNumber: undefined });
    if (type === 'login') {
      this.store.fill({ phoneNumber: phone!, passwordString: password! });
      void this.store.onLogin();
    } else this.store.fill({ phoneNumber: phoneNumber! });
  };

  render() {
    const { store } = this;
    return (
      <LoginLayout jumpName="验证码登录" loginMethodsToggle={store.codeLogin} onFocus={this.onFocus}>
        <DynamicForm ref={store.onFormRef} style={AccountStyles.form}>
          <AccountInput {...PHONE_FIELD} initialValue={this.params.phoneNumber} showError={store.showError} />
          <AccountInput
            id="passwordString"
            isPassword
            placeholder="请输入密码"
            textContentType="password"
            enablesReturnKeyAutomatically
            returnKeyType="done"
            rules={PASSWORD_RULES}
            showError={store.showError}
            style={AccountStyles.nextField}
          />
        </DynamicForm>
        <View style={AccountStyles.links}>
          <AccountLink title="忘记密码" onPress={store.onForgetPassword} />
          <Text style={styles.separator}>{'  |  '}</Text>
          <AccountLink title="注册" onPress={store.onRegister} />
        </View>
        <AccountButton title="登录" disabled={store.buttonDisable} onPress={store.onLogin} />
      </LoginLayout>
    );
  }
}

const styles = StyleSheet.create({ separator: { color: theme.border_color_base } });
