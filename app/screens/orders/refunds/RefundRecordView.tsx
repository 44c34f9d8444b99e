import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CardPage, RecordCard } from '../../../crm/CardPage';
import { navigate } from '../../../navigation/NavigationService';
import { fenToYuan } from '../../../services/utils/money';
import { isTimeNull } from '../../../ui/details/formatters';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { PageInView } from '../../../ui/tabs/OnPageView';
import { theme } from '../../../ui/theme';
import { Loaded } from '../../../ui/views/Loaded';
import { type RefundRecord, refundStatusNames } from '../api/RefundRecord';
import { hours } from '../shared/hours';
import type { RefundKind } from './refundKinds';

interface RefundRecordItemProps {
  record: RefundRecord;
  kind: RefundKind;
}

const RefundRecordItem = ({ record, kind }: RefundRecordItemProps) => {
  const { id, status, name, period, amount, applyRefundTime, refundTime } = record;
  return (
    <RecordCard>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={1}
        style={styles.card}
        onPress={() => navigate(kind.detailRoute, { refundId: id })}
      >
        <View style={styles.head}>
          <Text style={styles.number}>退费编号：{id}</Text>
          <Text style={styles.status}>{refundStatusNames[status]}</Text>
        </View>
        <Text style={styles.text}>
          {kind.nameLabel}
          {name}
        </Text>
        <Text style={styles.text}>退费课时: {hours(period)}</Text>
        <Text style={styles.text}>退费金额:{fenToYuan(amount)}元</Text>
        <Text style={styles.text}>退费申请时间:{isTimeNull(applyRefundTime, '无')}</Text>
        <Text style={styles.text}>退费时间:{isTimeNull(refundTime, '无')}</Text>
      </TouchableOpacity>
    </RecordCard>
  );
};

/** The tab with the earlier refunds. `PageInView` makes it load together with the first tab. */
export const RefundRecordView = observer(({ id, kind }: { tabLabel?: string; id: string; kind: RefundKind }) => {
  const [store] = useState(() => new RecordStore('加载中....', () => kind.getRecords(id)));
  return (
    <PageInView value>
      <Loaded data={store.data} load={store.load} loadsOnFocus>
        {(records) => (
          <CardPage>
            {records.map((record) => (
              <RefundRecordItem key={record.id} record={record} kind={kind} />
            ))}
          </CardPage>
        )}
      </Loaded>
    </PageInView>
  );
});

const styles = StyleSheet.create({
  card: { gap: 6, padding: theme.h_spacing_lg, paddingTop: 0 },
  head: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    marginBottom: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  number: { flexShrink: 1, fontSize: 14, color: theme.color_text_base },
  status: { fontSize: 14, color: '#FF781B' },
  text: { fontSize: 13, lineHeight: 20, color: theme.color_text_paragraph },
});
