import { Button, InputItem } from '@ant-design/react-native';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../navigation/BaseScreen';
import { navigate } from '../../navigation/NavigationService';
import { UserApi } from './api';
import { SessionService } from './SessionService';

export class CodeLoginScreen extends BaseScreen<object, { phone: string; code: string }> {
  state = { phone: '', code: '' };

  login = async () => {
    await UserApi.loginBySmsCode(this.state.phone, this.state.code);
    await UserApi.verifyLoginStatus();
    await SessionService.init();
    navigate('MainStack');
  };

  render() {
    const { phone, code } = this.state;
    return (
      <View style={styles.page}>
        <Text>塔弗罗·云</Text>
        <InputItem placeholder="请输入手机号" value={phone} onChange={(text) => this.setState({ phone: text ?? '' })} />
        <InputItem placeholder="请输入验证码" value={code} onChange={(text) => this.setState({ code: text ?? '' })} />
        <Button onPress={() => UserApi.getVerifyCode(phone, 'login')}>获取验证码</Button>
        <Button type="primary" onPress={this.login}>
          登录
        </Button>
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, padding: 30, paddingTop: 100 } });
