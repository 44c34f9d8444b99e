import { observer } from 'mobx-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Icon } from '../../../ui/icons';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { Loaded } from '../../../ui/views/Loaded';
import { PunchCardApi } from '../PunchCardApi';
import { type AttendancePlace, PlanType, type ShiftPlan } from '../records';

const Row = ({ label, text = '', note }: { label: string; text?: string; note?: string }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.value}>
      <Text style={styles.text}>{text}</Text>
      {!!note && <Text style={styles.note}>{note}</Text>}
    </View>
  </View>
);

function Places({ places }: { places: AttendancePlace[] }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <TouchableOpacity accessibilityRole="button" aria-expanded={isOpen} style={styles.row} onPress={() => setOpen(!isOpen)}>
        <Text style={styles.label}>考勤地点</Text>
        <Icon name={isOpen ? 'shangjiantou' : 'xialajiantou1'} size={14} color="#9B9B9B" />
      </TouchableOpacity>
      {isOpen &&
        places.map(({ poi }) => (
          <View key={poi} style={styles.place}>
            <Icon name="weizhi-copy" size={12} color="#17AAFF" />
            <Text style={styles.poi}>{poi}</Text>
          </View>
        ))}
    </>
  );
}

const span = (start?: string, end?: string) => (start || end ? `${start ?? ''}-${end ?? ''}` : '');

function PlanView({ plan }: { plan: ShiftPlan | null }) {
  if (!plan) return <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="当天无排班" />;
  if (plan.planType === PlanType.rest) return <EmptyView emptyType={EmptyType.EmptyTypeRest} emptyText="当天休息" />;
  return (
    <ScrollView style={styles.page}>
      <GreySpacer />
      <Row label="班次简称" text={plan.planShortName} note={plan.enableFieldPunch === 1 ? '允许外勤' : undefined} />
      <Row label="班次时间" text={span(plan.officeTime, plan.closingTime)} />
      <Row label="休息时间" text={span(plan.breakTime, plan.endBreakTime)} />
      <GreySpacer />
      <Places places={plan.placeDto ?? []} />
    </ScrollView>
  );
}

/** The shift of a day. */
@observer
export class MyClassDetailScreen extends BaseScreen<{ classId: string }> {
  /** Null on a day without a shift. */
  store = new RecordStore<ShiftPlan | null>('数据加载中...', async () => {
    const [plan = null] = await PunchCardApi.getClassesDetail([this.params.classId ?? '']);
    return plan;
  });

  render() {
    return (
      <Loaded data={this.store.data} load={this.store.load} loadsOnFocus>
        {(plan) => <PlanView plan={plan} />}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D8D8D8',
  },
  label: { fontSize: 16, color: '#262626' },
  value: { alignItems: 'flex-end', gap: 2 },
  text: { fontSize: 15, color: '#848484' },
  note: { fontSize: 11, color: '#5FC329' },
  place: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 15, backgroundColor: '#f9f9f9' },
  poi: { flex: 1, fontSize: 14, lineHeight: 20, color: '#4A4A4A' },
});
