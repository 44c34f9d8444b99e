import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CardPage, RecordCard } from '../../../crm/CardPage';
import { Icon } from '../../../ui/icons';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { PageInView } from '../../../ui/tabs/OnPageView';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { Loaded } from '../../../ui/views/Loaded';
import { TransferClass } from '../api/TransferClass';
import type { TransferQuery, TransferRecord } from '../api/TransferRecord';
import { hours } from '../shared/hours';

const types: Record<string, string> = { rollOut: '转出', rollIn: '转入' };

const Moved = ({ name, subject, hours }: { name: string; subject?: string; hours: string }) => (
  <View style={styles.moved}>
    <Text style={styles.name}>
      {name}({subject})
    </Text>
    <Text style={styles.hours}>{hours}</Text>
  </View>
);

const RecordBlock = ({ record }: { record: TransferRecord }) => (
  <RecordCard style={styles.card}>
    <View style={styles.head}>
      <Icon name={record.type === 'rollOut' ? 'rollOut' : 'rollIn'} />
      <Text style={styles.title}>转课类型：{types[record.type]}</Text>
      <Text style={styles.time}>{dayjs(record.createdAt).format('YYYY/MM/DD HH:mm')}</Text>
    </View>
    <Text style={styles.label}>转出课时卡：</Text>
    <Moved name={record.rollOutPeriodCardName} subject={record.rollOutSubject} hours={`转出：${record.rollOutPeriod}课时`} />
    <Text style={styles.label}>转入课时卡：</Text>
    <Moved name={record.rollInPeriodCardName} subject={record.rollInSubject} hours={`转入：${record.rollInPeriod}课时`} />
    <Text style={styles.present}>预计赠送课时：{hours(record.presentPeriod)}</Text>
    <Text style={styles.foot}>操作人：{record.userName}</Text>
  </RecordCard>
);

/** The tab with the earlier transfers. `PageInView` makes it load together with the first tab. */
export const TransferRecordView = observer(({ query }: { tabLabel: string; query: TransferQuery }) => {
  const [store] = useState(() => new RecordStore('加载中...', () => TransferClass.getTransferList(query)));
  return (
    <PageInView value>
      <Loaded data={store.data} load={store.load}>
        {(records) =>
          records.length ? (
            <CardPage>
              {records.map((record) => (
                <RecordBlock key={`${record.id} ${record.type}`} record={record} />
              ))}
            </CardPage>
          ) : (
            <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂时没有记录~" />
          )
        }
      </Loaded>
    </PageInView>
  );
});

const styles = StyleSheet.create({
  card: { gap: 8, padding: theme.h_spacing_lg },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1, fontSize: 15, fontWeight: 'bold', color: theme.color_text_base },
  time: { fontSize: 12, color: theme.color_text_caption },
  label: { fontSize: 13, color: theme.color_text_caption },
  moved: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_base },
  hours: { flexShrink: 0, fontSize: 14, lineHeight: 20, color: theme.color_text_base },
  present: { fontSize: 13, textAlign: 'right', color: theme.color_text_caption },
  foot: {
    marginTop: 4,
    paddingTop: 10,
    fontSize: 13,
    color: theme.color_text_paragraph,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
});
