import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import { FormDetailNavigateType } from '../../../services/approvals/AuditDetailInterFace';
import { EscortType, type MyVisitRecord, VisitPurpose } from '../../../services/visits/VisitRecord';
import { isTimeNull } from '../../../ui/details/formatters';
import { theme } from '../../../ui/theme';
import { CardButton, ChildFacts, ContactLine, Fact, FactLine, NOTHING, VisitCard, VisitCount } from '../lists/VisitCard';
import { APPOINTMENTS, NO_SHOWS, VISITS } from '../lists/VisitFilters';
import type { MyVisitListStore } from './MyVisitListStore';

/** The inviter's cards word the purpose 8 in their own way. */
const purposes: Record<number, string> = { ...VisitPurpose, 8: '参加风格测评' };

/** After the last code the names begin again with the first. */
const nameIn = (names: Record<number, string>, code = 0) => names[((code - 1) % Object.keys(names).length) + 1];

interface MyVisitCardProps {
  visit: MyVisitRecord;
  store: MyVisitListStore;
}

const readPlan = (formId: string) => navigate('AuditDetailScreen', { formId, type: FormDetailNavigateType.RECORD_READONLY });

function Plan({ visit, store }: MyVisitCardProps) {
  const { approveId, visibleAlter } = visit;
  if (!approveId && visibleAlter !== 1) return <Fact label="咨询预案">暂无</Fact>;
  return (
    <View style={styles.plan}>
      <Text style={styles.label}>咨询预案:</Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${approveId ? '查看' : '添加'}咨询预案`}
        hitSlop={CLOSE}
        style={[styles.chip, !approveId && styles.filled]}
        onPress={() => (approveId ? readPlan(approveId) : store.onFillConsultPlan(visit))}
      >
        <Text style={styles.chipText}>{approveId ? '查看' : '添加'}</Text>
      </TouchableOpacity>
    </View>
  );
}

const DeleteButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.delete} onPress={onPress}>
    <Text style={styles.deleteText}>删除预约</Text>
  </TouchableOpacity>
);

const Actions = ({ visit, store }: MyVisitCardProps) => (
  <>
    <CardButton title="改约" icon="xiugaifuzhi" disabled={visit.visibleRevisit === 0} staysBright onPress={() => store.change(visit)} />
    <CardButton title="爽约" icon="quxiao" disabled={visit.visibleAbsent === 0} onPress={() => store.askAboutAbsence(visit)} />
  </>
);

/** A visit as its inviter sees it. */
export function MyVisitCard({ visit, store }: MyVisitCardProps) {
  const { tab } = store;
  const isAppointment = tab === APPOINTMENTS;
  const purpose = <Fact label="到访目的">{nameIn(purposes, visit.visitingPurpose) ?? NOTHING}</Fact>;
  return (
    <VisitCard
      visit={visit}
      showsSign={tab === VISITS}
      extra={isAppointment && <DeleteButton onPress={() => store.askToDelete(visit)} />}
      actions={isAppointment && <Actions visit={visit} store={store} />}
    >
      <ContactLine visit={visit} phone={visit.phone} />
      <ChildFacts visit={visit} />
      <FactLine>
        <Fact label="渠道">{visit.channel || NOTHING}</Fact>
        <Fact label="邀约人">{visit.inviter || NOTHING}</Fact>
      </FactLine>
      <FactLine>
        <Fact label="随行人员类型">{nameIn(EscortType, visit.escortType)}</Fact>
        <Plan visit={visit} store={store} />
      </FactLine>
      {(isAppointment || tab === NO_SHOWS) && <FactLine>{purpose}</FactLine>}
      {isAppointment && (
        <FactLine>
          <Fact label="添加时间">{isTimeNull(visit.createdAt, NOTHING).replaceAll('/', '-')}</Fact>
        </FactLine>
      )}
      {tab === VISITS && (
        <>
          <FactLine>
            {purpose}
            <Fact label="接待人员">{visit.receptionist || NOTHING}</Fact>
          </FactLine>
          <FactLine>
            <Fact label="到访时间">{isTimeNull(visit.arrivedDateTime, NOTHING)}</Fact>
          </FactLine>
          <FactLine>
            <VisitCount visit={visit} />
          </FactLine>
        </>
      )}
    </VisitCard>
  );
}

const CLOSE = { top: 4, bottom: 4, left: 10, right: 10 };

const styles = StyleSheet.create({
  plan: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { fontSize: 13, color: theme.color_text_paragraph },
  chip: { width: 46, height: 20, justifyContent: 'center', borderRadius: 10, borderWidth: 1, borderColor: '#17AAFF' },
  filled: { backgroundColor: '#E8F7FF', borderColor: '#E8F7FF' },
  chipText: { textAlign: 'center', fontSize: 12, color: '#17AAFF' },
  delete: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 12, borderWidth: 1, borderColor: theme.border_color_base },
  deleteText: { fontSize: 12, color: theme.color_text_paragraph },
});
