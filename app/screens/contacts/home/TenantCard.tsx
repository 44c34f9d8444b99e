import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';

interface TenantCardProps {
  tenantLogo: string;
  tenantName: string;
  isCallRegistered: boolean;
  onClickArch: () => void;
  onClickCallRecord: () => void;
}

/** One institution of the user, with the ways into it. */
export function TenantCard({ tenantLogo, tenantName, isCallRegistered, onClickArch, onClickCallRecord }: TenantCardProps) {
  const logo = tenantLogo ? { uri: `${tenantLogo}?t=${avatarTimestamp}` } : require('../../../images/arch.png');
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Image source={logo} style={styles.logo} />
        <Text numberOfLines={1} style={styles.name}>
          {tenantName}
        </Text>
      </View>
      <Way icon={<Icon name="zuzhijiagou" size={25} />} title="组织架构" onPress={onClickArch} />
      {isCallRegistered && (
        <Way
          icon={<Image source={require('../../../images/call_record_icon.png')} style={styles.callIcon} />}
          title="通话记录"
          style={styles.second}
          onPress={onClickCallRecord}
        />
      )}
    </View>
  );
}

function Way({ icon, title, style, onPress }: { icon: ReactNode; title: string; style?: object; onPress: () => void }) {
  return (
    <TouchableHighlight accessibilityRole="button" accessibilityLabel={title} underlayColor={theme.fill_tap} onPress={onPress}>
      <View style={[styles.way, style]}>
        <View style={styles.icon}>{icon}</View>
        <Text style={styles.title}>{title}</Text>
      </View>
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, backgroundColor: theme.fill_base },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    marginHorizontal: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  logo: { width: 40, height: 40, borderRadius: 20, marginRight: theme.h_spacing_lg },
  name: { flex: 1, fontSize: theme.font_size_heading, fontWeight: 'bold', color: theme.color_text_base },
  way: { flexDirection: 'row', alignItems: 'center', height: 54, paddingHorizontal: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  second: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: theme.border_color_base },
  icon: { width: 40, marginRight: theme.h_spacing_lg, alignItems: 'center' },
  callIcon: { width: 20, height: 20 },
  title: { fontSize: theme.font_size_caption, color: theme.color_text_paragraph },
});
