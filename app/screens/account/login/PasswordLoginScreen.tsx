import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import DynamicForm from '../../../forms';
import { AccountInput } from '../../../forms/AccountInput';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';
import { LGButton } from '../../../ui/views/LGButton';
import { ACCOUNT_COLORS, AccountStyles } from '../kit/AccountStyles';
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
          <TouchableOpacity onPress={store.onForgetPassword} accessibilityRole="button">
            <Text style={AccountStyles.link}>忘记密码</Text>
          </TouchableOpacity>
          <Text style={styles.separator}>{'  |  '}</Text>
          <TouchableOpacity onPress={store.onRegister} accessibilityRole="button">
            <Text style={AccountStyles.link}>注册</Text>
          </TouchableOpacity>
        </View>
        <LGButton colors={ACCOUNT_COLORS} style={AccountStyles.loginButton} disabled={store.buttonDisable} onPress={store.onLogin}>
          登录
        </LGButton>
      </LoginLayout>
    );
  }
}

const styles = StyleSheet.create({ separator: { color: theme.border_color_base } });
