import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { statusColors } from '../../../crm/lessons/CourseStatusColors';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import type { CourseDetail, CourseRecord } from '../../../services/timetables/CourseRecord';
import { CourseStatus, courseStatusLabels } from '../../../services/timetables/CourseStatus';
import { studentSummary } from '../../../services/timetables/groupNames';
import { theme } from '../../../ui/theme';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { Loaded } from '../../../ui/views/Loaded';
import { timeText } from '../shared/durationText';
import { InfoRow, InfoSection } from '../shared/InfoRow';
import { ClassDetailStore, lessonTime } from './ClassDetailStore';

const { ScheduledClass, WaitClass, AttendingClass, WaitEndClass, EndedClass, LeaveClass, Abnormal } = CourseStatus;
const { AbnormalEndedClass, AbnormalWaitEndClass, AbnormalWaitEndClassLongTime } = CourseStatus;

/** The screens that show why a lesson did not go as planned. */
const records = {
  [LeaveClass]: 'AttendClassLeaveDetailScreen',
  [AbnormalWaitEndClassLongTime]: 'NotEndClassDetailScreen',
  [AbnormalWaitEndClass]: 'NotEndClassDetailScreen',
  [AbnormalEndedClass]: 'EndClassDetailScreen',
} as const;

const BigButton = ({ title, isRed, onPress }: { title: string; isRed?: boolean; onPress: () => unknown }) => (
  <Button type="primary" style={isRed ? styles.redButton : styles.button} onPress={() => void onPress()}>
    {title}
  </Button>
);

const Planned = ({ scheduleInfo: info }: CourseDetail) => (
  <InfoSection title="排课信息">
    <InfoRow label="排课时段:" lines={2}>
      {lessonTime(info.scheduleTimeInfo)}
    </InfoRow>
    <InfoRow label="课程状态:" lines={2} color={statusColors(info.status).color}>
      {courseStatusLabels[info.status] ?? '无'}
    </InfoRow>
    <InfoRow label="班组编号:">{info.studentGroupSn}</InfoRow>
    <InfoRow label="班组名称:">{info.studentGroupName}</InfoRow>
    <InfoRow label="课时卡名称:">{info.configPeriodCardBaseName}</InfoRow>
    <InfoRow label="科目:">{info.subject}</InfoRow>
    <InfoRow label="学员:">{studentSummary(info.studentNames).trim()}</InfoRow>
    <InfoRow label="教师:">{info.teacher}</InfoRow>
    <InfoRow label="排课人:">{info.schedulePerson}</InfoRow>
  </InfoSection>
);

const Held = observer(({ store, detail }: { store: ClassDetailStore; detail: CourseDetail }) => {
  const { scheduleId, status } = detail.scheduleInfo;
  const { startTime, endTime } = detail.operateInfo ?? {};
  if (status === LeaveClass || status === ScheduledClass) return null;
  const link = (
    <Text accessibilityRole="link" style={styles.link} onPress={() => navigate('HandoutRecordScreen', { scheduleId })}>
      讲义记录
    </Text>
  );
  return (
    <InfoSection title="上课信息" side={link}>
      {status === WaitClass && <BigButton title="上课" onPress={store.onAttendClass} />}
      {status !== WaitClass && <InfoRow label="上课时间:">{timeText(startTime)}</InfoRow>}
      {status === AttendingClass && <BigButton title="下课" onPress={store.onFinishClass} />}
      {status !== WaitClass && status !== AttendingClass && (
        <>
          <InfoRow label="下课时间:">{timeText(endTime)}</InfoRow>
          <InfoRow label="课堂时长:">{store.classTime}</InfoRow>
        </>
      )}
    </InfoSection>
  );
});

function Charged({ store, detail }: { store: ClassDetailStore; detail: CourseDetail }) {
  const { status } = detail.scheduleInfo;
  const { consumeTime, consumePeriod = 0, consumePerson } = detail.consumeInfo ?? {};
  if (![WaitEndClass, Abnormal, EndedClass, AbnormalEndedClass].includes(status)) return null;
  return (
    <InfoSection title="消课信息">
      {status === WaitEndClass && <BigButton title="消课" onPress={store.onConsumeClass} />}
      {status === Abnormal && (
        <BigButton title="异常说明" isRed onPress={() => navigate('ExceptionSpecificationScreen', store.explained)} />
      )}
      {(status === EndedClass || status === AbnormalEndedClass) && (
        <>
          <InfoRow label="消课时间:">{timeText(consumeTime)}</InfoRow>
          <InfoRow label="本次共消耗课时:">{consumePeriod}课时</InfoRow>
          <InfoRow label="消课人:">{consumePerson}</InfoRow>
        </>
      )}
    </InfoSection>
  );
}

interface LessonParams {
  classData: CourseRecord;
  /** A time on the day of the lesson. */
  selectedDate: Date;
}

/** All that is known of one lesson, with what can be done with it now. */
@observer
export class ClassDetailScreen extends BaseScreen<LessonParams> {
  store = new ClassDetailStore(this.params.classData, this.params.selectedDate);

  renderButton = () => {
    const { status, classData } = this.store;
    const { scheduleId, studentGroupId } = classData;
    const record = records[status as keyof typeof records];
    if (record) return <Item title="异常记录" onPress={() => navigate(record, { id: scheduleId })} />;
    if (status !== ScheduledClass && status !== WaitClass) return null;
    return <Item title="请假" onPress={() => navigate('AttendClassLeaveScreen', { scheduleId, studentGroupId })} />;
  };

  render() {
    const { store } = this;
    return (
      <>
        <Header headerRight={() => <AppHeaderButtons>{this.renderButton()}</AppHeaderButtons>} />
        <Loaded data={store.data} load={store.load}>
          {(detail) => (
            <ScrollView contentContainerStyle={styles.page}>
              <Planned {...detail} />
              <Held store={store} detail={detail} />
              <Charged store={store} detail={detail} />
            </ScrollView>
          )}
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  page: { paddingTop: theme.v_spacing_md, paddingBottom: FooterHeight },
  link: { fontSize: 14, color: theme.color_link },
  button: { marginTop: 10 },
  redButton: { marginTop: 10, backgroundColor: '#FD4056', borderColor: '#FD4056' },
});
