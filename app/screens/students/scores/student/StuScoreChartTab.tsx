import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ChartWebView } from '../../../../ui/charts/ChartWebView';
import { OnPageView } from '../../../../ui/tabs/OnPageView';
import { theme } from '../../../../ui/theme';
import { EmptyView } from '../../../../ui/views/EmptyView';
import { OnEventInFront } from '../../../../ui/views/OnEvent';
import type { StuScoreChartStore } from './StuScoreChartStore';

interface StuScoreChartTabProps {
  tabLabel: string;
  store: StuScoreChartStore;
}

export const StuScoreChartTab = observer(({ store }: StuScoreChartTabProps) => {
  const { subjects, subject, chart, chartData, option, choose } = store;
  useEffect(() => void store.open(), [store]);
  return (
    <View style={styles.page}>
      {/* Loads again what failed while the other tab was shown. */}
      <OnPageView run={() => !chartData && store.open()} />
      <OnEventInFront name="MyStuScoreListRefresh" run={store.open} />
      <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false} style={styles.strip}>
        {subjects.tags.map(({ name }) => (
          <TouchableOpacity
            key={name}
            accessibilityRole="tab"
            aria-selected={name === subject}
            style={[styles.subject, name === subject && styles.chosen]}
            onPress={() => void choose(name)}
          >
            <Text style={[styles.name, name === subject && styles.chosenName]}>{name}</Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
      {option && (
        <View style={chartData?.length ? styles.chart : styles.hidden}>
          <ChartWebView ref={chart} option={option} />
        </View>
      )}
      {chartData?.length === 0 && <EmptyView emptyText="暂时还没有信息哦~" />}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  strip: { flexGrow: 0, height: 50 },
  subject: { height: 50, justifyContent: 'center', marginHorizontal: 15, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  chosen: { borderBottomColor: '#17AAFF' },
  name: { fontSize: 15, color: '#4A4A4A' },
  chosenName: { color: '#17AAFF' },
  chart: { flex: 1, paddingTop: 10, paddingBottom: 10 + FooterHeight },
  hidden: { display: 'none' },
});
