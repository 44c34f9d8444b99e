import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { QrcodeHeader } from '../../../../images/QrcodeHeader';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { goBack } from '../../../../navigation/NavigationService';
import { Icon } from '../../../../ui/icons';
import { designScale } from '../../../../ui/window/designScale';
import { selfEntryLink } from './selfEntryLink';

const CARD = 0.8 * windowWidth;
const BAR = 44;

/** The code that parents scan to enter themselves. */
export class QRCodeScreen extends BaseScreen<{ url: string }> {
  render() {
    return (
      <View style={styles.screen}>
        <LinearGradient colors={['#172341', '#454C63']} style={styles.page}>
          <View style={styles.bar}>
            <TouchableOpacity accessibilityRole="button" accessibilityLabel="返回" style={styles.back} onPress={goBack}>
              <Icon name="zuojiantou" size={24} color="#fff" />
            </TouchableOpacity>
            <Text style={styles.title}>二维码</Text>
            <View style={styles.back} />
          </View>
          <View style={styles.card}>
            <View style={styles.header}>
              <QrcodeHeader width={CARD} height={BAR} />
            </View>
            <QRCode value={selfEntryLink(this.params.url)} size={0.5 * windowWidth} />
          </View>
        </LinearGradient>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  // White below the dark signs of an iPhone's status bar, as Android has it.
  screen: { flex: 1, paddingTop: containerMarginTop, backgroundColor: '#fff' },
  page: { flex: 1 },
  bar: {
    height: BAR,
    marginTop: ios ? 0 : designScale(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  back: { width: 60, height: BAR, paddingLeft: 12, justifyContent: 'center' },
  title: { fontSize: 20, color: '#fff' },
  card: {
    width: CARD,
    alignSelf: 'center',
    alignItems: 'center',
    marginTop: Math.max(0, 0.5 * (windowHeight - 150 - CARD)),
    paddingBottom: 0.15 * windowWidth,
    borderRadius: 10,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  header: { marginBottom: 0.15 * windowWidth },
});
