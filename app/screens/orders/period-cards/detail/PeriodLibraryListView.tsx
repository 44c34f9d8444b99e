import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CardPage, RecordCard } from '../../../../crm/CardPage';
import { navigate } from '../../../../navigation/NavigationService';
import {
  type PeriodCardDetail,
  type PeriodLibraryRecord,
  PeriodStatus,
  periodStatusNames,
} from '../../../../services/orders/PeriodCardRecord';
import { TagChip } from '../../../../ui/filter/TagChip';
import { RecordStore } from '../../../../ui/loading/RecordStore';
import { theme } from '../../../../ui/theme';
import { EmptyType, EmptyView } from '../../../../ui/views/EmptyView';
import { Loaded } from '../../../../ui/views/Loaded';
import { PeriodCardApi } from '../../api/PeriodCardApi';
import { FactRow } from '../../shared/FactRow';
import { hours } from '../../shared/hours';
import { residue } from './cardTexts';

const colorOf = (status: PeriodStatus) => (status === PeriodStatus.PeriodStatusInuse ? '#6AC116' : theme.color_text_caption);

interface PeriodLibraryListViewProps {
  tabLabel: string;
  card: PeriodCardDetail;
  hideActions?: boolean;
}

/** Opens a record. The student is shown with the owner and the grade of the time when the order was signed. */
function openRecord(record: PeriodLibraryRecord, card: PeriodCardDetail, hideActions?: boolean) {
  const { studentId, avatar, studentName: name, gender } = card;
  const stuInfo = { studentId, avatar, name, gender, owner: record.ownerName, grade: record.grade };
  navigate('PeriodCardLibraryDetailScreen', { libraryDetail: record, stuInfo, periodLibraryId: card.id, hideActions });
}

const RecordBlock = ({ record, onPress }: { record: PeriodLibraryRecord; onPress: () => void }) => {
  const { status } = record;
  const color = colorOf(status);
  return (
    <RecordCard style={styles.card}>
      <TouchableOpacity accessibilityRole="button" style={styles.head} onPress={onPress}>
        <Text numberOfLines={1} style={styles.sn}>
          订单编号:{record.sourceType ? '无(转课)' : record.sn}
        </Text>
        <Text style={styles.more}>更多 &gt;</Text>
      </TouchableOpacity>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          课时卡名称:{record.periodCardName}
        </Text>
        {status in periodStatusNames && (
          <TagChip title={periodStatusNames[status]} fontSize={10} textColor={color} style={[styles.chip, { borderColor: color }]} />
        )}
      </View>
      <FactRow label="科目:">{record.subject || '无'}</FactRow>
      <FactRow label="购买课时:">{hours(record.buyPeriod)}</FactRow>
      <FactRow label="已消耗购买课时:">{hours(record.consumedBuyPeriod)}</FactRow>
      <FactRow label="已转课购买课时:">{hours(record.rollOutTotalPeriod)}</FactRow>
      <FactRow label="剩余购买课时:">{hours(residue(record))}</FactRow>
    </RecordCard>
  );
};

/** The stock-hours records of a card: one for each order or transfer that brought hours. */
export const PeriodLibraryListView = observer(({ card, hideActions }: PeriodLibraryListViewProps) => {
  const [store] = useState(
    () => new RecordStore<PeriodLibraryRecord[]>('获取库存课时情况...', () => PeriodCardApi.getLibraryPeriodCardList(card.id)),
  );
  return (
    <CardPage>
      <Loaded data={store.data} load={store.load} loadsOnFocus inCard>
        {(records) =>
          records.length ? (
            records.map((record) => <RecordBlock key={record.id} record={record} onPress={() => openRecord(record, card, hideActions)} />)
          ) : (
            <RecordCard>
              <EmptyView inCard emptyType={EmptyType.EmptyTypeNoData} imageWidth={103} imageHeight={78} emptyText="还没有记录哦～" />
            </RecordCard>
          )
        }
      </Loaded>
    </CardPage>
  );
});

const styles = StyleSheet.create({
  card: { paddingHorizontal: theme.h_spacing_lg, paddingBottom: 8 },
  head: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  sn: { flex: 1, fontSize: 15, fontWeight: 'bold', color: theme.color_text_base },
  more: { fontSize: 13, color: theme.color_text_caption },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 10, paddingBottom: 4 },
  name: { flexShrink: 1, fontSize: 14, color: theme.color_text_base },
  chip: { height: 18, borderWidth: StyleSheet.hairlineWidth, backgroundColor: '#fff' },
});
