import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { splash } from '../../native/splash';
import { BaseScreen, type ScreenProperties } from '../../navigation/BaseScreen';
import { navigate } from '../../navigation/NavigationService';
import { AppStore } from '../../services/AppStore';
import { theme } from '../../ui/theme';
import { resumeAtStart } from './resumeSession';

export class AuthLoadingScreen extends BaseScreen {
  constructor(props: ScreenProperties<object>) {
    super(props);
    AppStore.setCurrentRoute({ screenName: 'AuthLoadingScreen' });
    splash.hide();
  }

  async componentDidMount() {
    navigate((await resumeAtStart()) ? 'MainStack' : 'AccountStack');
  }

  render() {
    return (
      <View style={styles.page}>
        <ActivityIndicator size="large" color={theme.brand_primary} />
        <Text style={styles.text}>登录校验中...</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: theme.fill_base },
  text: { marginTop: theme.v_spacing_lg, color: theme.color_text_caption },
});
