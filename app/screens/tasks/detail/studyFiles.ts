import { navigate, screenInFront } from '../../../navigation/NavigationService';
import { type CloudDiskItem, CloudDiskItemType, OpenType, PreviewSourceType } from '../../../services/cloud-disk/cloudDisk';
import { type TaskEvent, TaskEventType } from '../../../services/tasks/GrowthTask';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { getFileTypeInfo } from '../../../ui/files/getFileTypeInfo';
import { LazyRequest } from '../../../ui/loading/attempt';

/** What the mark "学会了" needs to know of an event. */
export type LearnedEvent = { taskId: string } & Pick<TaskEvent, 'completeStatus'>;

export const typeOfFile = (file: CloudDiskItem) => getFileTypeInfo({ ...file, type: CloudDiskItemType.file });

interface PreviewedFile {
  openType: OpenType;
  lecture: CloudDiskItem;
  type: PreviewSourceType;
  params: LearnedEvent;
}

export function TaskStudyPreviewFile({ openType, lecture, type, params }: PreviewedFile) {
  if (openType === OpenType.NotOpen) ModalAlert({ content: '此文件无法预览' });
  else navigate('CloudDiskPreviewScreen', { info: lecture, type, openType, ...params });
}

/** Shows what is to be learnt: one file at once, several to choose from. */
export function TaskStudyOpenFiles({ id: taskId, name, fileId = '', actualEventType, completeStatus }: TaskEvent) {
  const screen = screenInFront();
  return LazyRequest(async () => {
    const isOfLibrary = actualEventType === TaskEventType.LEARNING_DATABASE;
    const files = await (isOfLibrary ? GrowthTaskApi.getLibraryFileById(fileId) : GrowthTaskApi.getCloudDiskFileById(fileId));
    if (!screen.isInFront()) return;
    const params = { taskId, completeStatus };
    const [lecture] = files;
    if (files.length === 1) TaskStudyPreviewFile({ ...typeOfFile(lecture), lecture, type: PreviewSourceType.MY_TASK, params });
    else navigate('TaskStudyChooseFileScreen', { ...params, name, items: files });
  });
}
