import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import type { Conversation } from '../../../im/Conversation';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { QrCodeType, writeQrCode } from '../../../services/utils/qrPayload';
import { theme } from '../../../ui/theme';

/** The code that others scan to join the group. */
export class GroupQRCodeScreen extends BaseScreen<{ conversation: Conversation }> {
  render() {
    const group = this.params.conversation;
    const code = writeQrCode(QrCodeType.JOIN_GROUP, { needVerify: group.needVerify, conversationId: group.id });
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <View style={styles.group}>
            <Image source={require('../../../images/group_avatar.png')} style={styles.picture} />
            <Text numberOfLines={1} style={styles.name}>
              {ConversationUtils.getConversationName(group)}
            </Text>
          </View>
          <QRCode value={code} size={210} />
        </View>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: theme.h_spacing_lg },
  card: { width: 290, paddingVertical: 28, alignItems: 'center', gap: 24, borderRadius: 10, backgroundColor: theme.fill_base },
  group: { width: 250, flexDirection: 'row', alignItems: 'center', gap: theme.h_spacing_lg },
  picture: { width: 60, height: 60, borderRadius: 30 },
  name: { flex: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
});
