import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { splash } from '../../native/splash';
import { BaseScreen, type ScreenProperties } from '../../navigation/BaseScreen';
import { navigate } from '../../navigation/NavigationService';
import { StorageHelper } from '../../services/StorageHelper';
import { UserStatus } from '../../services/userInfo';
import { AppStore } from '../../stores/AppStore';
import { UserApi } from './api';
import { SessionService } from './SessionService';

export class AuthLoadingScreen extends BaseScreen {
  constructor(props: ScreenProperties<object>) {
    super(props);
    AppStore.setCurrentRoute({ screenName: 'AuthLoadingScreen' });
    splash.hide();
  }

  async componentDidMount() {
    navigate((await this.isLoggedIn()) ? 'MainStack' : 'AccountStack');
  }

  async isLoggedIn() {
    try {
      if (!(await StorageHelper.get('loginInfo'))) return false;
      const { userInfo } = await UserApi.verifyLoginStatus();
      if (userInfo?.status !== UserStatus.Activated) return false;
      await SessionService.init();
      return true;
    } catch {
      return false;
    }
  }

  render() {
    return (
      <View style={styles.page}>
        <ActivityIndicator size="large" />
        <Text style={styles.text}>登录校验中...</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  text: { marginTop: 10 },
});
