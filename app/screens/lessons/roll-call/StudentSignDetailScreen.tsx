import { observer } from 'mobx-react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import { CourseApi, type OneStudent } from '../../../services/timetables/CourseApi';
import type { CourseStatus } from '../../../services/timetables/CourseStatus';
import type { StudentAttendance } from '../../../services/timetables/RollCall';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { theme } from '../../../ui/theme';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { Loaded } from '../../../ui/views/Loaded';
import { InfoRow } from '../shared/InfoRow';
import { defaultHead, PrivateImageView } from '../shared/PrivateImageView';
import { isEditable, SignInStatusLabel } from './signInStatus';

const signInTypes: Record<number, string> = { [-1]: '暂无', 0: '暂无', 1: '手动签到', 2: '人脸签到', 3: '人脸签到' };

const factsOf = (data: StudentAttendance) => [
  ['姓名：', data.name],
  ['年级：', data.grade],
  ['出勤状态：', SignInStatusLabel[data.signInStatus]],
  ['家长电话：', data.familyPhone],
  ['签到方式：', signInTypes[data.signInType ?? -1]],
  ['修改原因：', data.signInChangeReason || '暂无'],
];

const Attendance = ({ data }: { data: StudentAttendance }) => (
  <ScrollView contentContainerStyle={styles.page}>
    <View style={styles.block}>
      <PrivateImageView uri={data.studentFaceUrl} defaultImage={defaultHead} width={75} height={100} style={styles.photo} />
      <View style={styles.facts}>
        {factsOf(data).map(([label, text]) => (
          <InfoRow key={label} label={label} labelWidth={80}>
            {text}
          </InfoRow>
        ))}
      </View>
    </View>
    {!!data.signInFaceUrl && <Image source={{ uri: data.signInFaceUrl }} resizeMode="contain" style={styles.caught} />}
  </ScrollView>
);

/** Whether one child was there, and how they were signed in. */
@observer
export class StudentSignDetailScreen extends BaseScreen<OneStudent & { courseStatus?: CourseStatus }> {
  store = new RecordStore('数据加载中...', () => CourseApi.getStudentDetail(this.params));

  renderEdit = () => {
    const signInStatus = this.store.data?.signInStatus;
    if (signInStatus === undefined || !isEditable(this.params.courseStatus)) return null;
    return (
      <AppHeaderButtons>
        <Item
          title="修改出勤状态"
          iconName="xiugaifuzhi"
          iconSize={22}
          onPress={() => navigate('ChangeStuStatusScreen', { ...this.params, signInStatus })}
        />
      </AppHeaderButtons>
    );
  };

  render() {
    const { data, load } = this.store;
    return (
      <>
        <Header headerRight={data && (() => this.renderEdit())} />
        <Loaded data={data} load={load} loadsOnFocus>
          {(attendance) => <Attendance data={attendance} />}
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  page: { paddingTop: theme.v_spacing_md, paddingBottom: 32 + FooterHeight },
  block: { flexDirection: 'row', gap: 14, padding: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  photo: { borderRadius: 6 },
  facts: { flex: 1 },
  caught: { alignSelf: 'center', width: 180, height: 216, marginTop: 32 },
});
