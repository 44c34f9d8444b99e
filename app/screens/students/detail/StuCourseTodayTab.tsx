import { observer } from 'mobx-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { RecordCard } from '../../../crm/CardPage';
import { MoreButton } from '../../../crm/MoreButton';
import { navigate } from '../../../navigation/NavigationService';
import { CourseSearchApi } from '../../../services/timetables/CourseSearchApi';
import { Icon } from '../../../ui/icons';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { Loaded } from '../../../ui/views/Loaded';

interface StuCourseTodayTabProps {
  tabLabel: string;
  id: string;
  stuName: string;
}

/** A student's lessons of the day. They are loaded once. */
export const StuCourseTodayTab = observer(function StuCourseTodayTab({ id, stuName }: StuCourseTodayTabProps) {
  const [lessons] = useState(() => new RecordStore('获取课程列表...', () => CourseSearchApi.getStuCourseOfToday(id)));
  return (
    <View style={styles.page}>
      <RecordCard style={styles.card}>
        <View style={styles.head}>
          <Icon name="librarySubject" size={18} />
          <Text style={styles.title}>当日课程</Text>
        </View>
        {/* On a small phone the lessons scroll, so that the button below stays visible. */}
        <ScrollView style={styles.lessons} contentContainerStyle={styles.lines}>
          <Loaded data={lessons.data} load={lessons.load} inCard>
            {(known) =>
              known.length ? (
                known.map(({ localDate, startTime, endTime, subject }, index) => (
                  <Text key={index} style={styles.lesson}>{`${localDate}  ${startTime}-${endTime}  ${subject}`}</Text>
                ))
              ) : (
                <EmptyView inCard emptyType={EmptyType.EmptyTypeRest} emptyText="今天没课哟" style={styles.empty} />
              )
            }
          </Loaded>
        </ScrollView>
        <MoreButton onPress={() => navigate('StuScheduleScreen', { studentId: id, title: `${stuName}的课表` })} />
      </RecordCard>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, padding: theme.h_spacing_lg, paddingBottom: theme.h_spacing_lg + FooterHeight },
  card: { flexShrink: 1, maxHeight: '80%' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: theme.h_spacing_lg },
  title: { fontSize: 15, fontWeight: 'bold', color: theme.color_text_base },
  lessons: { flexShrink: 1 },
  lines: { minHeight: 200, gap: 12, paddingHorizontal: theme.h_spacing_lg, paddingBottom: theme.h_spacing_lg },
  empty: { paddingVertical: 15 },
  lesson: { fontSize: 14, color: theme.color_text_paragraph },
});
