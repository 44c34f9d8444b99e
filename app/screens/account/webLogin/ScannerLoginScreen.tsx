import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { ComputerLogin } from '../../../images/ComputerLogin';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';
import { ACCOUNT_COLORS, AccountStyles } from '../kit/AccountStyles';
import { AccountButton } from '../kit/buttons';
import { ScannerLoginStore } from './ScannerLoginStore';

@observer
export class ScannerLoginScreen extends BaseScreen<{ uid: string }> {
  store = new ScannerLoginStore(this.params.uid);

  componentDidMount() {
    void this.store.init();
  }

  componentWillUnmount() {
    this.store.close();
  }

  render() {
    const { failMode, login, cancelLogin, reScan } = this.store;
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.body}>
        <ComputerLogin width={110} />
        <Text style={styles.title}>塔弗罗云登录确认</Text>
        <Text style={styles.warning}>请不要扫描来源不明的二维码</Text>
        {failMode ? (
          <>
            <Text style={styles.invalid}>二维码已失效，请重新扫码登录</Text>
            <TouchableOpacity style={styles.outlined} onPress={reScan} accessibilityRole="button">
              <Text style={styles.outlinedText}>重新扫码登录</Text>
            </TouchableOpacity>
          </>
        ) : (
          <>
            <AccountButton title="确认登录" style={styles.button} onPress={login} />
            <TouchableOpacity style={styles.cancel} onPress={cancelLogin} accessibilityRole="button">
              <Text style={styles.cancelText}>取消登录</Text>
            </TouchableOpacity>
          </>
        )}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  body: { alignItems: 'center', paddingTop: 100, paddingHorizontal: 20, paddingBottom: 20 + FooterHeight },
  title: { marginTop: 24, fontSize: 20, fontWeight: '500', color: theme.color_text_base },
  warning: { marginTop: 10, fontSize: 12, color: theme.color_text_caption },
  button: { ...AccountStyles.loginButton, marginTop: 64 },
  cancel: { marginTop: 12, padding: 12 },
  cancelText: { fontSize: 15, color: theme.color_text_caption },
  invalid: { marginTop: 64, fontSize: 15, color: theme.color_text_base },
  outlined: {
    ...AccountStyles.loginButton,
    marginTop: 20,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ACCOUNT_COLORS[0],
  },
  outlinedText: { textAlign: 'center', fontSize: 16, color: ACCOUNT_COLORS[0] },
});
