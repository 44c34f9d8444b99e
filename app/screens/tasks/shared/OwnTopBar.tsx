import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { goBack } from '../../../navigation/NavigationService';
import { Icon } from '../../../ui/icons';
import { HEADER_HEIGHT } from '../../../ui/theme';

/** The header of a screen whose colour runs up to the phone's status bar. */
export const OwnTopBar = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.bar}>
    <TouchableOpacity accessibilityRole="button" accessibilityLabel="返回" style={styles.back} onPress={goBack}>
      <Icon name="zuojiantou" size={17} color="#fff" />
    </TouchableOpacity>
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <View style={styles.buttons}>{children}</View>
  </View>
);

const SIDE = 80;

const styles = StyleSheet.create({
  bar: { height: HEADER_HEIGHT, marginTop: ios ? containerMarginTop : 10, flexDirection: 'row', alignItems: 'center' },
  back: { width: SIDE, height: HEADER_HEIGHT, paddingLeft: 15, justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center', fontSize: 17, fontWeight: 'bold', color: '#fff' },
  buttons: { width: SIDE, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 18, paddingRight: 15 },
});
