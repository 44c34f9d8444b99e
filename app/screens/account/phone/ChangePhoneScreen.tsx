import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { PhoneShield } from '../../../images/PhoneShield';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';
import { AccountButton } from '../kit/buttons';
import { MineUserStore } from '../mine/MineUserStore';
import { ChangePhoneStore } from './ChangePhoneStore';

@observer
export class ChangePhoneScreen extends BaseScreen {
  store = new ChangePhoneStore();

  render() {
    return (
      <View style={styles.page}>
        <PhoneShield size={150} />
        <Text style={styles.text}>
          你的手机号：<Text style={styles.phone}>{MineUserStore.known.phone}</Text>
        </Text>
        <AccountButton title="更换手机号" onPress={this.store.askPassword} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: 60, paddingHorizontal: 20, backgroundColor: theme.fill_base },
  text: { marginTop: 32, fontSize: 16, color: theme.color_text_base },
  phone: { fontSize: 20, fontWeight: 'bold', fontVariant: ['tabular-nums'] },
});
