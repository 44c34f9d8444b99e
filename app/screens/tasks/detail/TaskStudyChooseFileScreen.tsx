import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { TaskLearnedButton } from '../../../crm/tasks/TaskLearnedButton';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { type CloudDiskItem, PreviewSourceType } from '../../../services/cloud-disk/cloudDisk';
import { theme } from '../../../ui/theme';
import { EmptyView } from '../../../ui/views/EmptyView';
import { type LearnedEvent, TaskStudyPreviewFile, typeOfFile } from './studyFiles';

interface ChooseFileParams extends LearnedEvent {
  name?: string;
  items: CloudDiskItem[];
}

/** The study files of an event that has several, or none. */
export class TaskStudyChooseFileScreen extends BaseScreen<ChooseFileParams> {
  renderFile = (file: CloudDiskItem) => {
    const { taskId, completeStatus } = this.params;
    const { image, openType } = typeOfFile(file);
    const preview = () =>
      TaskStudyPreviewFile({ openType, lecture: file, type: PreviewSourceType.MY_TASK_MULTI, params: { taskId, completeStatus } });
    return (
      <TouchableOpacity key={file.id} accessibilityRole="button" accessibilityLabel={file.name} style={styles.row} onPress={preview}>
        {image}
        <Text numberOfLines={2} style={styles.name}>
          {file.name}
        </Text>
      </TouchableOpacity>
    );
  };

  render() {
    const { name = '', items = [], taskId, completeStatus } = this.params;
    return (
      <>
        <Header title={name} headerRight={() => <TaskLearnedButton taskId={taskId} completeStatus={completeStatus} />} />
        {items.length ? <ScrollView>{items.map(this.renderFile)}</ScrollView> : <EmptyView emptyText="暂无文件" />}
      </>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: 8,
    backgroundColor: theme.fill_base,
  },
  name: { flex: 1, fontSize: 15, color: theme.color_text_base },
});
