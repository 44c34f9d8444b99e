import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { PunchFacts } from '../PunchFacts';
import { BeOut, type DaySignData, PlanType, type PunchAttr, PunchStatus, type ShiftPlan } from '../records';
import { SignTagsColor, SignTagsText } from '../statuses';

interface DayPunchDetailViewProps {
  signDetailData: DaySignData;
  /** YYYY-MM-DD */
  selectedTime: string;
}

const Tag = ({ status, minutes = 0 }: { status: string; minutes?: number }) =>
  SignTagsText[status] ? (
    <Text style={[styles.tag, { backgroundColor: SignTagsColor[status] }]}>{SignTagsText[status] + (minutes ? `${minutes}分钟` : '')}</Text>
  ) : null;

interface PunchRowProps {
  mark: '上' | '下';
  title: string;
  isLast?: boolean;
  children?: React.ReactNode;
}

const PunchRow = ({ mark, title, isLast, children }: PunchRowProps) => (
  <View style={styles.punch}>
    <View style={styles.rail}>
      <Text style={styles.marker}>{mark}</Text>
      {!isLast && <View style={styles.line} />}
    </View>
    <View style={styles.facts}>
      <Text style={styles.time}>{title}</Text>
      {children}
    </View>
  </View>
);

const Summary = ({ count, hours }: { count: number; hours: string | number }) => (
  <View style={styles.summary}>
    <Icon name="signActive" size={18} />
    <Text style={styles.summaryText}>{`今日打卡${count}次，工时共计${hours}小时`}</Text>
  </View>
);

/** The shift has begun, and nobody has punched. */
const ZeroSummary = ({ signData, isToday }: { signData: DaySignData; isToday: boolean }) => {
  const { planDto, lateTime } = signData;
  return (
    <>
      <Summary count={0} hours={0} />
      <PunchRow mark="上" title={`打卡时间 无（上班时间${planDto?.officeTime ?? ''}）`} isLast={isToday}>
        {lateTime ? <Tag status="late" minutes={lateTime} /> : <Tag status="lackCard" />}
      </PunchRow>
      {!isToday && (
        <PunchRow mark="下" title={`打卡时间 无（下班时间${planDto?.closingTime ?? ''}）`} isLast>
          <Tag status="lackCard" />
        </PunchRow>
      )}
    </>
  );
};

interface MadePunchProps {
  status?: PunchStatus;
  minutes?: number;
  isField: boolean;
  attr?: PunchAttr;
}

const MadePunch = ({ status = PunchStatus.normal, minutes, isField, attr }: MadePunchProps) => (
  <>
    <PunchFacts poi={attr?.poi} />
    <Tag status={status === PunchStatus.normal && isField ? 'field' : status} minutes={minutes} />
    <PunchFacts remark={attr?.remark} photo={attr?.photo} />
  </>
);

const clockOf = (time?: string) => (time ? dayjs(time).format('HH:mm') : ' 无');

/** Days off have no times. */
const planned = (name: string, time?: string) => (time ? ` (${name}${time})` : '');

const Punches = ({ signData, isToday }: { signData: DaySignData; isToday: boolean }) => {
  const { punchInTime, punchOutTime, endStatus, workTime, beOut = BeOut.NotField, planDto } = signData;
  const hasOff = !!punchOutTime || endStatus === PunchStatus.lackCard;
  return (
    <>
      <Summary count={[punchInTime, punchOutTime].filter(Boolean).length} hours={workTime ? (workTime / 60).toFixed(2) : 0} />
      <PunchRow
        mark="上"
        title={`打卡时间${clockOf(punchInTime)}${planned('上班时间', planDto?.officeTime)}`}
        isLast={isToday && !punchOutTime}
      >
        {punchInTime ? (
          <MadePunch
            status={signData.startStatus}
            minutes={signData.lateTime}
            isField={beOut === BeOut.allField || beOut === BeOut.morningField}
            attr={signData.toWorkAttrDto}
          />
        ) : (
          <Tag status="lackCard" />
        )}
      </PunchRow>
      {hasOff ? (
        <PunchRow mark="下" title={`打卡时间${clockOf(punchOutTime)}${planned('下班时间', planDto?.closingTime)}`} isLast>
          {punchOutTime ? (
            <MadePunch
              status={endStatus}
              minutes={signData.leaveEarlyTime}
              isField={beOut === BeOut.allField || beOut === BeOut.afternoonField}
              attr={signData.afterWorkAttrDto}
            />
          ) : (
            !isToday && <Tag status="lackCard" />
          )}
        </PunchRow>
      ) : (
        !isToday && (
          <View style={styles.lone}>
            <Tag status="lackCard" />
          </View>
        )
      )}
    </>
  );
};

function shiftText({ planDto, punchInTime, punchOutTime }: DaySignData) {
  if (!planDto) return '';
  if (planDto.planType === PlanType.rest) return punchInTime || punchOutTime ? ' 班次：休息 ' : '';
  const { planShortName = '', officeTime, closingTime } = planDto;
  return `班次：${planShortName} ${officeTime || closingTime ? `${officeTime ?? ''}-${closingTime ?? ''}` : ''}`;
}

/** A whole day of leave or of a trip is a day off, too. Only then the plan's name says more: schools name their days off as they like. */
const restText = ({ planShortName = '' }: ShiftPlan) => `当天${/假|出差/.test(planShortName) ? planShortName : '休息'}`;

const small = { inCard: true, imageWidth: 103, imageHeight: 78 };

function DayContent({ signDetailData: signData, selectedTime }: DayPunchDetailViewProps) {
  const { planDto, serverTime, punchInTime, punchOutTime, toWorkAttrDto, afterWorkAttrDto } = signData;
  const isToday = dayjs(serverTime).format('YYYY-MM-DD') === selectedTime;
  if (punchInTime || punchOutTime || toWorkAttrDto || afterWorkAttrDto) return <Punches signData={signData} isToday={isToday} />;
  if (!planDto) return <EmptyView {...small} emptyType={EmptyType.EmptyTypeNoRecord} emptyText="当天无排班" />;
  if (planDto.planType === PlanType.rest) return <EmptyView {...small} emptyType={EmptyType.EmptyTypeRest} emptyText={restText(planDto)} />;
  if (!dayjs(serverTime).isAfter(dayjs(`${selectedTime} ${planDto.officeTime}`))) return <EmptyView inCard emptyText="暂无打卡记录" />;
  return <ZeroSummary signData={signData} isToday={isToday} />;
}

/** Where there is no shift or punch, the platform may send a record without fields. */
const filled = <Part extends object>(part?: Part) => (part && Object.keys(part).length ? part : undefined);

/** Shift and punches of one day. */
export function DayPunchDetailView({ signDetailData: day, selectedTime }: DayPunchDetailViewProps) {
  const [planDto, toWorkAttrDto, afterWorkAttrDto] = [filled(day.planDto), filled(day.toWorkAttrDto), filled(day.afterWorkAttrDto)];
  const signData = { ...day, planDto, toWorkAttrDto, afterWorkAttrDto };
  return (
    <View style={styles.detail}>
      <Text style={styles.shift}>{shiftText(signData)}</Text>
      <DayContent signDetailData={signData} selectedTime={selectedTime} />
    </View>
  );
}

const MARKER = 16;

const styles = StyleSheet.create({
  detail: { paddingBottom: 24 },
  shift: { height: 36, paddingHorizontal: 15, fontSize: 13, lineHeight: 36, color: '#9b9b9b', backgroundColor: '#f2f2f2' },
  summary: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 15 },
  summaryText: { flex: 1, fontSize: 15, color: '#4A4A4A' },
  punch: { flexDirection: 'row', paddingHorizontal: 15 },
  rail: { width: MARKER, alignItems: 'center', marginRight: 10 },
  marker: {
    width: MARKER,
    height: MARKER,
    marginTop: 2,
    borderRadius: MARKER / 2,
    overflow: 'hidden',
    fontSize: 9,
    lineHeight: MARKER,
    textAlign: 'center',
    color: '#fff',
    backgroundColor: '#B2B2B2',
  },
  line: { flex: 1, width: 1, backgroundColor: '#D8D8D8' },
  facts: { flex: 1, alignItems: 'flex-start', gap: 8, paddingBottom: 20 },
  time: { fontSize: 15, lineHeight: 20, color: '#262626' },
  tag: { paddingHorizontal: 6, borderRadius: 3, overflow: 'hidden', fontSize: 13, lineHeight: 20, color: '#fff' },
  lone: { alignItems: 'flex-start', paddingLeft: 15 + MARKER + 10 },
});
