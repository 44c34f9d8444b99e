import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { type GrowUserTask, TaskStatus } from '../../../services/tasks/GrowthTask';
import { theme } from '../../../ui/theme';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { Loaded } from '../../../ui/views/Loaded';
import { FooterSpacer } from '../shared/FooterSpacer';
import { StageCard } from './StageCard';
import { TaskDetailStore } from './TaskDetailStore';
import { TaskSummary } from './TaskSummary';
import { useFolding } from './useFolding';

const BLUE = '#2C6CFE';

const Task = observer(({ store }: { store: TaskDetailStore }) => {
  const { openness, scrolling, turn } = useFolding();
  const { details, data } = store;
  /**
   * A task that did not load folds its card, and keeps it folded, so that the button that asks for it again lies above the bar of small phones.
   */
  const load = async () => {
    const isFirst = !data;
    const outcome = await store.load();
    if (isFirst) turn(!!store.data);
    return outcome;
  };
  return (
    <>
      <View style={styles.head}>
        <TaskSummary task={details} isLoaded={!!data} openness={openness} />
      </View>
      <ScrollView {...(data && scrolling)} scrollEventThrottle={16}>
        <Loaded inCard loadsOnFocus data={data} load={load}>
          {({ stages }) =>
            stages.map((stage) => (
              <StageCard key={stage.id} store={store} stage={stage} isExpired={details.growStatus === TaskStatus.EXPIRED} />
            ))
          }
        </Loaded>
        <View style={styles.end} />
        <FooterSpacer />
      </ScrollView>
    </>
  );
});

/** A task with its stages. It loads anew whenever somebody comes back from one of its events. */
export class TaskDetailsScreen extends BaseScreen<{ taskDetail: Partial<GrowUserTask> }> {
  store = new TaskDetailStore(this.params.taskDetail);

  render() {
    return (
      <View style={styles.page}>
        <FocusStatusBar barStyle="light-content" backgroundColor={BLUE} />
        <Task store={this.store} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_body },
  head: { paddingBottom: 12, backgroundColor: BLUE },
  end: { height: 12 },
});
