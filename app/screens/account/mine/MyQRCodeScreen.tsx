import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { CardBanner } from '../../../images/CardBanner';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { QrCodeType, writeQrCode } from '../../../services/utils/qrPayload';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import { InWindow } from '../../../ui/window/windowSize';
import { GenderIcon } from './GenderIcon';
import { MineUserStore } from './MineUserStore';

const MARGIN = 18;
const AVATAR = 90;
const BORDER = 4;

@observer
export class MyQRCodeScreen extends BaseScreen {
  render() {
    const { id, name, gender, avatar } = MineUserStore.known;
    return (
      <LinearGradient colors={['rgb(66,73,97)', '#6A74A6']} style={styles.page}>
        <ScrollView contentContainerStyle={styles.body}>
          <View style={styles.card}>
            <View style={styles.frame}>
              <AvatarView uri={avatar} name={name} size={AVATAR} />
            </View>
            <View style={styles.person}>
              <Text style={styles.name}>{name}</Text>
              <GenderIcon gender={gender} />
            </View>
            <View style={styles.panel}>
              <InWindow>{({ width }) => <CardBanner width={width - 2 * MARGIN} height={(width - 2 * MARGIN) / 3.25} />}</InWindow>
              <View style={styles.code}>
                <QRCode value={writeQrCode(QrCodeType.ADD_FRIEND, { id })} size={165} />
              </View>
              <Text style={styles.hint}>扫一扫上面的二维码图案，加我好友</Text>
            </View>
          </View>
        </ScrollView>
      </LinearGradient>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', paddingTop: AVATAR / 2 + 24, paddingBottom: 24 + FooterHeight },
  card: { alignSelf: 'stretch', marginHorizontal: MARGIN, alignItems: 'center', borderRadius: 12, backgroundColor: '#fff' },
  // Half of it lies above the card's edge.
  frame: { marginTop: -(AVATAR / 2 + BORDER), borderWidth: BORDER, borderColor: '#fff', borderRadius: AVATAR, backgroundColor: '#fff' },
  person: { flexDirection: 'row', alignItems: 'center', marginTop: 8, marginBottom: 16, paddingHorizontal: 24 },
  name: { flexShrink: 1, fontSize: 20, fontWeight: '600', color: theme.color_text_base },
  panel: { width: '100%', alignItems: 'center', borderBottomLeftRadius: 12, borderBottomRightRadius: 12, backgroundColor: '#fff' },
  code: { height: 165, marginTop: 28 },
  hint: { marginTop: 20, marginBottom: 28, fontSize: 13, color: theme.color_text_caption },
});
