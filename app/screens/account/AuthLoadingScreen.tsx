import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { splash } from '../../native/splash';
import { BaseScreen, type ScreenProperties } from '../../navigation/BaseScreen';
import { AppStore } from '../../services/AppStore';
import { theme } from '../../ui/theme';
import { AuthLoadingStore } from './AuthLoadingStore';

@observer
export class AuthLoadingScreen extends BaseScreen {
  store = new AuthLoadingStore();

  constructor(props: ScreenProperties<object>) {
    super(props);
    AppStore.setCurrentRoute({ screenName: 'AuthLoadingScreen' });
    splash.hide();
  }

  componentDidMount() {
    this.store.start();
  }

  componentWillUnmount() {
    this.store.stop();
  }

  render() {
    const { hasFailed, reload } = this.store;
    return (
      <View style={styles.page}>
        <ActivityIndicator size="large" color={theme.brand_primary} />
        <Text style={styles.text}>登录校验中...</Text>
        {hasFailed && (
          <Button type="ghost" size="small" style={styles.button} onPress={reload}>
            重新加载
          </Button>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: theme.fill_base },
  text: { marginTop: theme.v_spacing_lg, color: theme.color_text_caption },
  button: { marginTop: theme.v_spacing_xl, paddingHorizontal: theme.h_spacing_lg },
});
