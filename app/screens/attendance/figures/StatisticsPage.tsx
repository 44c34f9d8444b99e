import { ScrollView, StyleSheet, View } from 'react-native';
import { Asked } from '../Asked';
import type { AskedStore } from '../AskedStore';
import type { PersonStatistics } from '../records';
import type { AttendanceRange } from './ranges';
import { StatisticSectionView } from './StatisticSectionView';
import { StatisticsRangeSwitcher } from './StatisticsRangeSwitcher';

export type StatisticsStore = AskedStore<AttendanceRange, PersonStatistics>;

interface StatisticsPageProps {
  store: StatisticsStore;
  type?: string;
  loadsOnFocus?: boolean;
}

/** One person's figures of a week or a month. */
export function StatisticsPage({ store, type, loadsOnFocus }: StatisticsPageProps) {
  return (
    <ScrollView style={styles.page}>
      <StatisticsRangeSwitcher timeInterval={store.question} onFilterClick={store.ask} />
      <View style={styles.figures}>
        <Asked store={store} loadsOnFocus={loadsOnFocus} inCard>
          {(statistics) => <StatisticSectionView statisticInfo={statistics} type={type} />}
        </Asked>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#f2f2f2' }, figures: { marginTop: 10 } });
