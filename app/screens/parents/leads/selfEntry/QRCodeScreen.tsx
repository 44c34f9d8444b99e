import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { QrcodeHeader } from '../../../../images/QrcodeHeader';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { goBack } from '../../../../navigation/NavigationService';
import { Icon } from '../../../../ui/icons';
import { selfEntryLink } from './selfEntryLink';

const BAR = 44;

function CodeCard({ url }: { url: string }) {
  const window = useWindowDimensions();
  // An unfolded phone is as wide as it is high.
  const width = Math.min(window.width, 0.6 * window.height);
  const card = 0.8 * width;
  const gap = 0.15 * width;
  return (
    <View style={[styles.card, { width: card, marginTop: Math.max(0, 0.5 * (window.height - 150 - card)), paddingBottom: gap }]}>
      <View style={{ marginBottom: gap }}>
        <QrcodeHeader width={card} height={BAR} />
      </View>
      <QRCode value={selfEntryLink(url)} size={0.5 * width} />
    </View>
  );
}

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
          <CodeCard url={this.params.url} />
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
    marginTop: ios ? 0 : '6.67%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  back: { width: 60, height: BAR, paddingLeft: 12, justifyContent: 'center' },
  title: { fontSize: 20, color: '#fff' },
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
});
