import { observer } from 'mobx-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CourseApi } from '../../../services/timetables/CourseApi';
import { CourseStatus } from '../../../services/timetables/CourseStatus';
import type { ExceptionRecord } from '../../../services/timetables/ExceptionRecord';
import { studentSummary } from '../../../services/timetables/groupNames';
import { slotText, weekdayOf } from '../../../services/timetables/weeks';
import { isTimeNull } from '../../../ui/details/formatters';
import { Icon, type IconName } from '../../../ui/icons';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import { Loaded } from '../../../ui/views/Loaded';
import { durationText, timeText } from '../shared/durationText';
import { InfoRow, InfoSection } from '../shared/InfoRow';

/** What differs between the pages of the three kinds. */
export interface RecordKind {
  stamp?: IconName;
  reasonTitle: string;
  /** The lesson was not held, so the page does not say how it went. */
  isLeave?: boolean;
  /** The record of a lesson that nobody explained in time has no reason. */
  mayLackReason?: boolean;
}

const timesText = ({ scheduleTimeInfo: times = [] }: ExceptionRecord['scheduleInfo']) =>
  times.length ? slotText(weekdayOf(times[0].date), times) : '暂无';

function reasonKind(reasonType: number | undefined, mayBeMissing = false) {
  if (reasonType === 1) return '老师原因';
  return reasonType === 2 || !mayBeMissing ? '学员原因' : '— —';
}

const Submitted = ({ record, stamp }: { record: ExceptionRecord; stamp?: IconName }) => (
  <InfoSection>
    <View style={styles.person}>
      <AvatarView size={50} name={record.createdBy} uri={record.avatar} />
      <View>
        <Text style={styles.name}>{record.createdBy}</Text>
        <Text style={styles.state}>{record.submitStatus === 200 ? '提交成功' : '提交失败'}</Text>
      </View>
    </View>
    <InfoRow label="记录编号:">{record.id}</InfoRow>
    <InfoRow label="提交时间:">{isTimeNull(record.createdAt)}</InfoRow>
    {stamp && (
      <View pointerEvents="none" style={styles.stamp}>
        <Icon name={stamp} size={90} />
      </View>
    )}
  </InfoSection>
);

function Planned({ scheduleInfo: info }: ExceptionRecord) {
  const [showDetailFlag, setShowDetail] = useState(false);
  return (
    <InfoSection title="排课信息">
      <InfoRow label="班组编号:">{info.studentGroupSn}</InfoRow>
      <InfoRow label="班组名称:">{info.studentGroupName}</InfoRow>
      <InfoRow label="排课时段:">{timesText(info)}</InfoRow>
      {showDetailFlag ? (
        <>
          <InfoRow label="课时卡名称:">{info.configPeriodCardBaseName}</InfoRow>
          <InfoRow label="学员:">{studentSummary(info.studentNames).trim()}</InfoRow>
          <InfoRow label="科目:">{info.subject}</InfoRow>
          <InfoRow label="教师:">{info.teacher}</InfoRow>
          <InfoRow label="排课人:">{info.schedulePerson}</InfoRow>
        </>
      ) : (
        <TouchableOpacity accessibilityRole="button" hitSlop={8} style={styles.more} onPress={() => setShowDetail(true)}>
          <Text style={styles.moreText}>展开</Text>
          <Icon name="xialajiantou1" size={12} color={theme.color_link} />
        </TouchableOpacity>
      )}
    </InfoSection>
  );
}

const Explained = ({ work, actualStartTime, actualEndTime }: ExceptionRecord) => (
  <InfoSection title="异常情况">
    <InfoRow label="本次是否上课:">{work ? '已上课' : '未上课'}</InfoRow>
    {!!work && (
      <>
        <InfoRow label="实际上课时间:">{isTimeNull(actualStartTime, '')}</InfoRow>
        <InfoRow label="实际下课时间:">{isTimeNull(actualEndTime, '')}</InfoRow>
        <InfoRow label="课堂时长">{durationText(actualStartTime, actualEndTime)}</InfoRow>
      </>
    )}
  </InfoSection>
);

const Held = ({ startTime, endTime }: ExceptionRecord) => (
  <InfoSection title="上课信息">
    <InfoRow label="上课时间:">{timeText(startTime)}</InfoRow>
    <InfoRow label="下课时间:">{timeText(endTime)}</InfoRow>
    <InfoRow label="课堂时长">{durationText(startTime, endTime)}</InfoRow>
  </InfoSection>
);

/** One record. The id is its own, or that of its lesson. */
export const ExceptionRecordPage = observer(({ id, kind }: { id: string; kind: RecordKind }) => {
  const [store] = useState(() => new RecordStore('获取异常详情...', () => CourseApi.getExceptionRecordDetail(id)));
  return (
    <Loaded data={store.data} load={store.load}>
      {(record) => {
        const isTimedOut = record.status === CourseStatus.AbnormalWaitEndClassLongTime;
        return (
          <ScrollView contentContainerStyle={styles.page}>
            <Submitted record={record} stamp={kind.stamp} />
            <Planned {...record} />
            {!kind.isLeave && !(kind.mayLackReason && isTimedOut) && <Explained {...record} />}
            {kind.mayLackReason && isTimedOut && !!record.startTime && <Held {...record} />}
            <InfoSection title={kind.reasonTitle}>
              <Text style={styles.kind}>{reasonKind(record.reasonType, kind.mayLackReason)}</Text>
              {!!record.reason && <Text style={styles.reason}>{record.reason}</Text>}
            </InfoSection>
          </ScrollView>
        );
      }}
    </Loaded>
  );
});

const styles = StyleSheet.create({
  page: { paddingTop: theme.v_spacing_md, paddingBottom: FooterHeight },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  name: { fontSize: 16, lineHeight: 24, color: theme.color_text_base },
  state: { fontSize: 13, lineHeight: 20, color: theme.color_text_caption },
  stamp: { position: 'absolute', top: 8, right: 16 },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4, paddingTop: 8 },
  moreText: { fontSize: 14, color: theme.color_link },
  kind: { fontSize: 14, lineHeight: 22, color: theme.color_text_caption },
  reason: { fontSize: 14, lineHeight: 22, color: theme.color_text_base },
});
