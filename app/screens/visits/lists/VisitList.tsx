import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { VisitListType, type VisitRecord, visitStatusNames } from '../../../services/visits/VisitRecord';
import { ListPage } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { EmptyView } from '../../../ui/views/EmptyView';
import { OnNewDay } from '../../../ui/views/OnNewDay';
import type { VisitListStore } from './VisitListStore';

const dayOf = (date: Date) => dayjs(date).format('MM/DD');

/** The number of visits, and the days that are listed. */
const VisitTotals = observer(({ store }: { store: VisitListStore<any> }) => {
  const { beginDate, endDate } = store.days;
  return (
    <View style={styles.totals}>
      <OnNewDay run={store.refresh} />
      <Text numberOfLines={1} style={[styles.text, styles.total]}>
        {visitStatusNames[store.type]}总数:{store.isTotalKnown ? store.total : '--'}人
      </Text>
      <Text style={styles.text}>
        日期范围:{dayOf(beginDate)}~{dayOf(endDate)}
      </Text>
    </View>
  );
});

interface VisitListProps<Row extends VisitRecord> {
  store: VisitListStore<Row>;
  /** The heights of the rows, by tab. */
  rowHeights: number[];
  renderRow: (row: Row) => ReactElement;
  /** A bar below the rows. */
  children?: ReactNode;
}

/** One of the three lists of a visit screen. */
export const VisitList = <Row extends VisitRecord>({ store, rowHeights, renderRow, children }: VisitListProps<Row>) => (
  <ListPage
    store={store}
    search={{ placeholder: store.type === VisitListType.visit ? '请输入家长姓名/接待人姓名' : '请输入家长姓名' }}
    rowHeight={rowHeights[store.tab]}
    renderRow={renderRow}
    renderHead={() => <VisitTotals store={store} />}
    renderEmpty={() => <EmptyView emptyText="暂时没有信息哦~" />}
  >
    {children}
  </ListPage>
);

const styles = StyleSheet.create({
  totals: {
    flexDirection: 'row',
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
  },
  total: { flex: 1 },
  text: { fontSize: 13, color: theme.color_text_caption },
});
