import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import type { CourseRecord } from '../../../services/timetables/CourseRecord';
import { Button } from '../../../ui/filter/Button';
import { Icon, type IconName } from '../../../ui/icons';
import { ListPage } from '../../../ui/paging';
import { CheckMark } from '../../../ui/rows/CheckMark';
import { theme } from '../../../ui/theme';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { UnfinishedHere } from '../../../ui/views/AskToLeave';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { FaceCameraWindow } from '../faces/FaceCameraWindow';
import { CalledStudentRow, ROW_HEIGHT } from './CalledStudentRow';
import { type CalledStudent, ClassStudentDetailStore } from './ClassStudentDetailStore';
import { FaceSignView } from './FaceSignView';

const Counter = ({ title, count, picture }: { title: string; count?: number; picture: IconName }) => (
  <View style={styles.counter}>
    <Icon name={picture} width={75} height={67} style={StyleSheet.absoluteFill} />
    <Text style={styles.counterTitle}>{title}</Text>
    <Text style={styles.counterNumber}>{count === undefined ? '--' : count}人</Text>
  </View>
);

const Counters = observer(({ store }: { store: ClassStudentDetailStore }) => {
  const { total, unSignIn, leave, truant } = store.lesson?.statistics ?? {};
  return (
    <>
      <Text style={styles.total}>上课人数:{total ?? '--'}人</Text>
      <View style={styles.counters}>
        <Counter title="未签到" count={unSignIn} picture="sign_status_unsign" />
        <Counter title="请假" count={leave} picture="sign_status_leave" />
        <Counter title="旷课" count={truant} picture="sign_status_truancy" />
      </View>
    </>
  );
});

const SignBar = observer(({ store }: { store: ClassStudentDetailStore }) => {
  const { selection, pageData, toggleAll, onHandleSign } = store;
  const isAll = selection.hasAll(pageData);
  return (
    <View style={styles.bar}>
      <UnfinishedHere when={() => selection.rows.length > 0} />
      <TouchableOpacity accessibilityRole="checkbox" aria-checked={isAll} style={styles.all} onPress={toggleAll}>
        <CheckMark state={isAll ? 'all' : ''} />
        <Text style={styles.barText}>全选</Text>
      </TouchableOpacity>
      <Text style={[styles.barText, styles.chosen]}>已选择:{selection.rows.length}人</Text>
      <Button title="手动签到" size="medium" style={styles.sign} textStyle={styles.signText} onPress={() => void onHandleSign()} />
    </View>
  );
});

const FaceEntry = observer(({ store }: { store: ClassStudentDetailStore }) => {
  const { scheduleId, studentGroupId } = store.classData;
  if (!store.isEditable) return null;
  return <FaceSignView scheduleId={scheduleId} studentGroupId={studentGroupId} onCollectSuccess={store.renewQuietly} />;
});

/** Calls the roll of a lesson, by hand or by face. */
@observer
export class ClassStudentDetailScreen extends BaseScreen<{ classData: CourseRecord }> {
  store = new ClassStudentDetailStore(this.params.classData);

  renderEntry = () => (
    <AppHeaderButtons>
      <FaceEntry store={this.store} />
    </AppHeaderButtons>
  );

  renderRow = (row: CalledStudent) => <CalledStudentRow row={row} store={this.store} />;

  render() {
    const { store } = this;
    return (
      <>
        <Header headerRight={this.renderEntry} />
        <ListPage
          store={store}
          loadsOnFocus
          search={{ placeholder: '请输入学员姓名' }}
          renderHead={() => <Counters store={store} />}
          rowHeight={ROW_HEIGHT}
          renderRow={this.renderRow}
          renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoStudent} emptyText="未查询到相关信息~" />}
        >
          {store.isEditable && <SignBar store={store} />}
        </ListPage>
        <FaceCameraWindow />
      </>
    );
  }
}

const styles = StyleSheet.create({
  total: { paddingHorizontal: theme.h_spacing_lg, paddingTop: 10, fontSize: 13, color: theme.color_text_caption },
  counters: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: 10 },
  counter: { width: 75, height: 67, alignItems: 'center', justifyContent: 'center', gap: 4 },
  counterTitle: { fontSize: 13, color: theme.color_text_paragraph },
  // As wide as the picture: a width of its own can be a hair too small for the last character.
  counterNumber: { alignSelf: 'stretch', textAlign: 'center', fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  bar: {
    height: 50 + FooterHeight,
    paddingBottom: FooterHeight,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  all: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: theme.h_spacing_lg },
  barText: { fontSize: 14, color: theme.color_text_paragraph },
  chosen: { flex: 1 },
  sign: { width: 100, height: 32 },
  signText: { fontSize: 15 },
});
