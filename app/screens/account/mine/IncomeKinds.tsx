import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { SmallPicture } from './SmallPicture';

const kinds = [
  { profitName: '金钱', profitType: 1, icon: 'profitMoney' },
  { profitName: '经验', profitType: 2, icon: 'profitExperience' },
  { profitName: '积分', profitType: 3, icon: 'profitPoints' },
  { profitName: '声望', profitType: 4, icon: 'profitPrestige' },
] as const;

export const IncomeKinds = () => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <SmallPicture name="wallet" size={20} />
      <Text style={styles.title}>我的收益</Text>
    </View>
    <View style={styles.kinds}>
      {kinds.map(({ icon, ...kind }) => (
        <TouchableOpacity key={icon} style={styles.kind} onPress={() => navigate('MyIncomeScreen', kind)} accessibilityRole="button">
          <Icon name={icon} size={40} />
          <Text style={styles.label}>{kind.profitName}</Text>
        </TouchableOpacity>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { paddingVertical: 16, backgroundColor: theme.fill_base },
  heading: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
  title: { marginLeft: 8, fontSize: 16, fontWeight: '500', color: theme.color_text_base },
  kinds: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 16 },
  kind: { alignItems: 'center', paddingHorizontal: 8 },
  label: { marginTop: 8, fontSize: 14, color: theme.color_text_paragraph },
});
