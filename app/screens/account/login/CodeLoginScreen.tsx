import { observer } from 'mobx-react';
import { View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AccountStyles } from '../kit/AccountStyles';
import { AccountButton, AccountLink } from '../kit/buttons';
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
          <AccountLink title="注册" onPress={store.onRegister} />
        </View>
        <AccountButton title="登录" disabled={store.buttonDisable} onPress={store.onLogin} />
      </LoginLayout>
    );
  }
}
