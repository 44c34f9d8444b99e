import type { EChartsOption } from 'echarts';
import { StyleSheet, Text, View } from 'react-native';
import { ChartWebView } from '../../../ui/charts/ChartWebView';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';

interface DistributionProps {
  title: string;
  summary?: string;
  /** Undefined if there is nobody to count. */
  option?: EChartsOption;
}

/** A chart under its title and totals. */
export const Distribution = ({ title, summary, option }: DistributionProps) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {option ? (
      <>
        <Text style={styles.summary}>{summary}</Text>
        <View style={styles.chart}>
          <ChartWebView option={option} />
        </View>
      </>
    ) : (
      <EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText="没有数据" inCard />
    )}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingVertical: theme.v_spacing_lg },
  title: { paddingHorizontal: theme.h_spacing_lg, fontSize: 16, color: theme.color_text_base },
  summary: { paddingHorizontal: theme.h_spacing_lg, fontSize: 13, color: theme.color_text_caption, textAlign: 'right' },
  chart: { marginHorizontal: 10, height: 450 },
});
