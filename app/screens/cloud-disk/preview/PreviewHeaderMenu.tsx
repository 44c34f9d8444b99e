import { observer } from 'mobx-react';
import { View } from 'react-native';
import { TaskLearnedButton } from '../../../crm/tasks/TaskLearnedButton';
import { navigate, screenInFront } from '../../../navigation/NavigationService';
import { CloudDiskScreenType, FavouriteStatus, PreviewSourceType } from '../../../services/cloud-disk/cloudDisk';
import { PopoverMenu } from '../../../ui/views/PopoverMenu';
import { CloudDiskFileActions } from '../operations/CloudDiskFileActions';
import { CloudDiskTool } from '../operations/CloudDiskTool';
import { isOwnedByUser } from '../operations/createToolMap';
import type { CloudDiskPreviewStore } from './CloudDiskPreviewStore';

const IconDots = require('@tabler/icons-react-native/IconDots').default;

function sharedEntries({ info }: CloudDiskPreviewStore) {
  const add = { text: '添加收藏', onPress: () => void CloudDiskFileActions[CloudDiskTool.ShareCollection](info) };
  if (!isOwnedByUser(info)) return [add];
  return [
    add,
    { text: '修改共享', onPress: () => navigate('CloudDiskToSharedScreen', { item: info, editShared: true }) },
    { text: '移除', onPress: () => CloudDiskFileActions[CloudDiskTool.ShareRemove](info, screenInFront().goBack) },
  ];
}

function ownEntries({ info, setStatus, refresh }: CloudDiskPreviewStore) {
  const isFavourite = info.status === FavouriteStatus.favourite;
  const next = isFavourite ? FavouriteStatus.plain : FavouriteStatus.favourite;
  return [
    {
      text: isFavourite ? '取消收藏' : '添加收藏',
      onPress: () => void CloudDiskFileActions[CloudDiskTool.Collection]([info], !isFavourite, () => setStatus(next)),
    },
    { text: '移动至', onPress: () => navigate('CloudDiskMoveFilesScreen', { items: [info], callBack: refresh }) },
    { text: '移除', onPress: () => CloudDiskFileActions[CloudDiskTool.Delete]([info], screenInFront().goBack) },
  ];
}

interface PreviewHeaderMenuProps {
  store: CloudDiskPreviewStore;
  color: string;
  /** In the screen's header, not in the bar of a film. */
  isNavigation?: boolean;
  isPortrait?: boolean;
}

/** What the file's source offers beside its name: a menu, or the mark that a task's files are learnt. */
export const PreviewHeaderMenu = observer(({ store, color, isNavigation = false, isPortrait = true }: PreviewHeaderMenuProps) => {
  const { type, screenType, taskId, completeStatus } = store.params;
  // Where a task has several files, their list has the mark already. A film covers that list, so it gets one of its own.
  if (type === PreviewSourceType.MY_TASK || (type === PreviewSourceType.MY_TASK_MULTI && !isNavigation))
    return <TaskLearnedButton taskId={taskId!} completeStatus={completeStatus!} />;
  if (type !== PreviewSourceType.CLOUD_DISK || !isPortrait) return null;
  const entries = screenType === CloudDiskScreenType.Share ? sharedEntries(store) : ownEntries(store);
  return (
    <PopoverMenu label="更多" entries={entries}>
      <View style={{ paddingHorizontal: 12 }}>
        <IconDots size={24} color={color} />
      </View>
    </PopoverMenu>
  );
});
