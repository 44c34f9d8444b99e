import { observer } from 'mobx-react';
import { Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { LGButton } from '../../../ui/views/LGButton';
import { ACCOUNT_COLORS, AccountStyles } from '../kit/AccountStyles';
import { LoginLayout } from '../kit/LoginLayout';
import { PhoneCodeForm } from '../kit/PhoneCodeForm';
import { CodeLoginStore } from './CodeLoginStore';

@observer
export class CodeLoginScreen extends BaseScreen<{ phoneNumber: string }> {
  store = new CodeLoginStore();

  onFocus = () => {
    const { phoneNumber } = this.props.route.params ?? {};
    if (!phoneNumber) return;
    this.store.fill({ phoneNumber });
    // Otherwise returning to this screen would overwrite what was typed since.
    this.props.navigation.setParams({ phoneNumber: undefined });
  };

  render() {
    const { store } = this;
    return (
      <LoginLayout jumpName="密码登录" loginMethodsToggle={store.onPasswordLogin} onFocus={this.onFocus}>
        <PhoneCodeForm store={store} />
        <View style={AccountStyles.links}>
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
