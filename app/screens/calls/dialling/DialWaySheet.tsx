import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { AppStore } from '../../../services/AppStore';
import { dial, type DialWay, dialWays } from '../../../services/calls/dialling';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { Backdrop } from '../../../ui/views/Backdrop';
import { FullWindow } from '../../../ui/views/FullWindow';
import { useWindowInsets } from '../../../ui/window/windowInsets';

const icons: Record<DialWay, IconName> = { 本地号码拨打: 'dianhua', 外呼系统拨打: 'huchu', 外呼系统加拨0: 'bohao' };

const close = () => AppStore.setCallVisible(false);

/** While the sheet closes, a second tap would hang up the call that the first one has begun. */
const choose = (way: DialWay) => AppStore.callVisible && dial(way);

/** Asks in which way to call the person whom the app store names. */
export const DialWaySheet = observer(() => {
  const { bottom } = useWindowInsets();
  return (
    <FullWindow onClose={close}>
      <Backdrop style={styles.backdrop} onClose={close} />
      <View style={[styles.sheet, { bottom: bottom + theme.v_spacing_lg }]}>
        <View style={styles.card}>
          <Text style={styles.title}>{`呼叫    ${AppStore.calhounInfo.phone}`}</Text>
          {dialWays().map((way) => (
            <TouchableOpacity key={way} accessibilityRole="button" style={styles.way} onPress={() => choose(way)}>
              <Icon name={icons[way]} size={19} color={theme.brand_primary} />
              <Text style={styles.text}>{way}</Text>
            </TouchableOpacity>
          ))}
          <View style={styles.gap} />
          <TouchableOpacity accessibilityRole="button" style={styles.cancel} onPress={close}>
            <Text style={[styles.text, styles.blue]}>取消</Text>
          </TouchableOpacity>
        </View>
      </View>
    </FullWindow>
  );
});

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  card: { width: '90%', borderRadius: 10, overflow: 'hidden', backgroundColor: theme.fill_base },
  title: { paddingVertical: theme.v_spacing_lg, textAlign: 'center', fontSize: 14, color: theme.color_text_caption },
  way: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  text: { fontSize: 17, color: theme.color_text_base },
  gap: { height: 8, backgroundColor: theme.fill_body },
  cancel: { height: 52, alignItems: 'center', justifyContent: 'center' },
  blue: { color: theme.brand_primary },
});
