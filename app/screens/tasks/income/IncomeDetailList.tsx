import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ListPage } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { type RewardRow, SendType } from './api';
import type { IncomeDetailStore } from './IncomeDetailStore';
import type { MyIncomeStore } from './MyIncomeStore';
import { ProfitTheme } from './ProfitTheme';

const ROW = 65;

interface IncomeDetailListProps {
  tabLabel: string;
  income: MyIncomeStore;
  store: IncomeDetailStore;
}

/** The sum below the rows. */
const SumBar = observer(({ income, store }: Omit<IncomeDetailListProps, 'tabLabel'>) => {
  const isSent = store.sendType === SendType.SEED;
  const amount = income.amountOf(({ num, readyNum }) => (isSent ? num : readyNum));
  return (
    <View style={styles.bar}>
      <Text style={styles.title}>{isSent ? '已累计发放' : '待发放累计'}</Text>
      <Text style={styles.sum}>
        {amount}
        <Text style={styles.title}>{ProfitTheme.getUint(income.profitType).uint}</Text>
      </Text>
    </View>
  );
});

export function IncomeDetailList({ income, store }: IncomeDetailListProps) {
  const { uint } = ProfitTheme.getUint(income.profitType);
  const renderRow = useCallback(
    ({ name, date, num = 0 }: RewardRow) => (
      <View style={styles.row}>
        <View style={styles.text}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.date}>{dayjs(date).format('YYYY/MM/DD')}</Text>
        </View>
        <Text style={[styles.amount, num < 0 && styles.taken]}>{`${num < 0 ? '-' : '+'} ${income.format(Math.abs(num))}${uint}`}</Text>
      </View>
    ),
    [income, uint],
  );
  return (
    <ListPage
      store={store}
      rowHeight={ROW}
      renderRow={renderRow}
      renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="未查询到相关信息~" style={styles.empty} />}
    >
      <SumBar income={income} store={store} />
    </ListPage>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
    backgroundColor: theme.fill_base,
  },
  text: { flex: 1, gap: 4 },
  name: { fontSize: 15, color: theme.color_text_base },
  date: { fontSize: 12, color: theme.color_text_caption },
  amount: { fontSize: 16, fontWeight: 'bold', color: '#FF8A00' },
  taken: { color: '#5FC329' },
  empty: { paddingTop: 48 },
  bar: {
    height: 60 + FooterHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.h_spacing_lg,
    paddingBottom: FooterHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
    backgroundColor: theme.fill_base,
  },
  title: { fontSize: 14, fontWeight: 'normal', color: theme.color_text_paragraph },
  sum: { fontSize: 20, fontWeight: 'bold', color: '#FF8A00' },
});
