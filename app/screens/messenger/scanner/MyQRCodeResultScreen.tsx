import { Button, Input } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { Animated, ScrollView, StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { MemberDetail } from '../../../services/contacts/AddressBookApi';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import { Loaded } from '../../../ui/views/Loaded';
import { VerificationDialog } from '../../../ui/views/VerificationDialog';
import { MyQRCodeResultStore } from './MyQRCodeResultStore';

/** The person whose card was scanned. */
@observer
export class MyQRCodeResultScreen extends BaseScreen<{ payload: { id: string | number } }> {
  // Whose profile bears a number as id has it on the card, too. Everywhere else a user's id is a text.
  store = new MyQRCodeResultStore(String(this.params.payload.id));

  renderDialog() {
    const { verifyMsg, verifyMsgErrorTip, verifyMsgOpacity, onChangeVerifyMsg, onPressVerify, onPressVerifyCancel } = this.store;
    return (
      <VerificationDialog value={verifyMsg} onChangeText={onChangeVerifyMsg} onCancel={onPressVerifyCancel} onVerify={onPressVerify}>
        <Animated.Text style={[styles.messageError, { opacity: verifyMsgOpacity }]}>{verifyMsgErrorTip}</Animated.Text>
      </VerificationDialog>
    );
  }

  renderPerson = ({ name, avatar, phone }: MemberDetail) => {
    const { isSelf, canChat, remark, remarkErrorTip, remarkMsgOpacity, onChangeRemark, onBlur, onPressBtn } = this.store;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <View style={styles.person}>
          <AvatarView uri={avatar} name={name} size={60} />
          <View style={styles.facts}>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.phone}>{phone}</Text>
          </View>
        </View>
        {!isSelf && (
          <Input
            accessibilityLabel="备注"
            allowClear
            prefix={<Text style={styles.label}>备注</Text>}
            placeholder="请输入备注"
            style={styles.row}
            value={remark}
            onChangeText={onChangeRemark}
            onBlur={onBlur}
          />
        )}
        <Animated.Text style={[styles.error, { opacity: remarkMsgOpacity }]}>{remarkErrorTip}</Animated.Text>
        <Button type="primary" style={styles.button} onPress={onPressBtn}>
          {canChat ? '发消息' : '添加好友'}
        </Button>
        {this.store.verifyModal && this.renderDialog()}
      </ScrollView>
    );
  };

  render() {
    return (
      <Loaded data={this.store.userData} load={this.store.initData}>
        {this.renderPerson}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', padding: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  facts: { flex: 1, marginLeft: theme.h_spacing_lg, gap: 6 },
  name: { fontSize: 18, fontWeight: 'bold', color: theme.color_text_base },
  phone: { fontSize: 14, color: theme.color_text_caption },
  row: { height: 50, marginTop: theme.v_spacing_md, paddingHorizontal: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  label: { width: 60, fontSize: 16, color: theme.color_text_base },
  error: { height: 30, paddingTop: 6, paddingHorizontal: theme.h_spacing_lg, fontSize: 12, color: theme.brand_error },
  messageError: { height: 20, paddingTop: 4, fontSize: 12, color: theme.brand_error },
  button: { marginHorizontal: theme.h_spacing_lg },
});
