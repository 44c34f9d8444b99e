import { observer } from 'mobx-react';
import { Fragment, type ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { OnPageView } from '../ui/tabs/OnPageView';
import { theme } from '../ui/theme';
import { EmptyType, EmptyView } from '../ui/views/EmptyView';
import { AddButton } from './AddButton';
import { MoreButton } from './MoreButton';
import { SHOWN, type RecentRecordsStore } from './RecentRecordsStore';

interface RecentRecordsProps<Row> {
  store: RecentRecordsStore<Row>;
  renderRow: (row: Row) => ReactElement;
  /** Opens the list of all. */
  onMore: () => void;
  /** Without it nothing can be added here. */
  addForm?: () => void;
}

/** A tab with the newest records of one kind. It loads whenever it is turned to. */
export const RecentRecords = observer(function RecentRecords<Row>({ store, renderRow, onMore, addForm }: RecentRecordsProps<Row>) {
  const { data, load } = store;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <OnPageView run={load} />
      <View style={styles.card}>
        {addForm && <AddButton text="添加记录" onPress={addForm} />}
        {data.map((row, index) => (
          <Fragment key={index}>
            {index > 0 && <View style={styles.line} />}
            {renderRow(row)}
          </Fragment>
        ))}
        {data.length >= SHOWN && <MoreButton onPress={onMore} />}
        {!data.length && <EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText="还没有记录哦～" style={styles.empty} />}
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { padding: theme.h_spacing_lg },
  card: { borderRadius: 10, backgroundColor: theme.fill_base, overflow: 'hidden' },
  line: { height: StyleSheet.hairlineWidth, marginHorizontal: theme.h_spacing_lg, backgroundColor: theme.border_color_base },
  empty: { flex: 0, paddingTop: 40, paddingBottom: 40 },
});
