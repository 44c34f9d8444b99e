import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { OwnTopBar } from '../../../crm/OwnTopBar';
import { TenantEnv } from '../../../services/session/TenantEnv';
import { Icon } from '../../../ui/icons';
import type { MyIncomeStore } from './MyIncomeStore';
import { ProfitTheme } from './ProfitTheme';

/** A user without an institution has nothing to filter. */
function useHasTenant() {
  const [hasTenant, setHasTenant] = useState(false);
  useEffect(() => void TenantEnv.getTenantId().then((id) => setHasTenant(!!id)), []);
  return hasTenant;
}

export const IncomeSummaryHeader = observer(({ store, profitName }: { store: MyIncomeStore; profitName: string }) => {
  const hasTenant = useHasTenant();
  const { titleUint, startColor = '#fff', endColor = '#fff', icon } = ProfitTheme.getUint(store.profitType);
  const columns = [
    { title: '已发放', amount: store.amountOf(({ num }) => num) },
    { title: '待发放', amount: store.amountOf(({ readyNum }) => readyNum) },
  ];
  return (
    <LinearGradient colors={[startColor, endColor]}>
      <OwnTopBar title={profitName}>
        {hasTenant && (
          <TouchableOpacity accessibilityRole="button" accessibilityLabel="筛选" hitSlop={12} onPress={store.openFilter}>
            <Icon name="Pathfuzhi" size={20} color="#fff" />
          </TouchableOpacity>
        )}
      </OwnTopBar>
      <View style={styles.total}>
        <Text style={styles.text}>{titleUint}</Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.sum}>
          {store.amountOf(({ num, readyNum }) => num + readyNum)}
        </Text>
        <Text style={styles.note}>所有奖励均按照奖励发放方式自动到账</Text>
      </View>
      <View style={styles.band}>
        {columns.map(({ title, amount }) => (
          <View key={title} accessibilityLabel={`${title} ${amount}`} style={styles.column}>
            <Text style={styles.text}>{title}</Text>
            <View style={styles.amount}>
              <Icon name={icon} size={22} />
              <Text numberOfLines={1} style={styles.number}>
                {amount}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </LinearGradient>
  );
});

const styles = StyleSheet.create({
  total: { alignItems: 'center', paddingHorizontal: 20, paddingVertical: 18 },
  text: { fontSize: 14, lineHeight: 20, color: '#fff' },
  sum: { fontSize: 38, lineHeight: 52, fontWeight: 'bold', color: '#fff' },
  note: { fontSize: 12, lineHeight: 18, color: '#FFFFFFCC' },
  band: { flexDirection: 'row', paddingVertical: 12, backgroundColor: '#FFFFFF26' },
  column: { flex: 1, alignItems: 'center' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 4, paddingHorizontal: 8 },
  number: { flexShrink: 1, fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: '#fff' },
});
