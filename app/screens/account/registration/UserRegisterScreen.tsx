import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';
import { SvgView } from '../../../ui/views/SvgView';
import { AgreementType } from '../AgreementType';
import { AccountPage } from '../kit/AccountPage';
import { ACCOUNT_COLORS } from '../kit/AccountStyles';
import { AccountButton } from '../kit/buttons';
import { PhoneCodeForm } from '../kit/PhoneCodeForm';
import { UserRegisterStore } from './UserRegisterStore';

@observer
export class UserRegisterScreen extends BaseScreen<{ phoneNumber: string }> {
  store = new UserRegisterStore();

  render() {
    const { store } = this;
    return (
      <AccountPage title="用户注册">
        <PhoneCodeForm store={store} phoneNumber={this.params.phoneNumber} areaCode />
        <View style={styles.consent}>
          <TouchableOpacity
            hitSlop={12}
            onPress={store.setAgreement}
            accessibilityRole="checkbox"
            accessibilityLabel="我已阅读并同意服务协议和隐私政策"
            aria-checked={store.agree}
          >
            <SvgView checked={store.agree} name={['yixuanzhong', 'weixuanzhong1']} color={[ACCOUNT_COLORS[0], '#B8BDCC']} size={16} />
          </TouchableOpacity>
          {/* Within the button VoiceOver would not find the agreements. */}
          <Text style={styles.text} onPress={store.setAgreement}>
            我已阅读并同意 <Agreement store={store} type={AgreementType.service} name="服务协议" /> 和{' '}
            <Agreement store={store} type={AgreementType.secrecy} name="隐私政策" />
          </Text>
        </View>
        <AccountButton title="下一步" onPress={store.nextStep} />
      </AccountPage>
    );
  }
}

const Agreement = ({ store, type, name }: { store: UserRegisterStore; type: AgreementType; name: string }) => (
  <Text style={styles.link} accessibilityRole="link" onPress={() => void store.readAgreement(type)}>
    {name}
  </Text>
);

const styles = StyleSheet.create({
  consent: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginTop: 16, paddingVertical: 8 },
  text: { marginLeft: 8, fontSize: 13, color: theme.color_text_caption },
  link: { color: ACCOUNT_COLORS[0] },
});
