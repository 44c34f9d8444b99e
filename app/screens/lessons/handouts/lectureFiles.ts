import { LibraryFilePreviewHandle } from '../../../crm/lessons/LibraryFilePreviewHandle';
import { screenInFront } from '../../../navigation/NavigationService';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { notice } from '../../../services/notices/notice';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { ChoiceAlert } from '../../../ui/dialogs/ChoiceAlert';
import { attempt, LazyRequest } from '../../../ui/loading/attempt';
import { type LectureFile, LibraryApi, type LibraryItem } from '../library/api';
import { HandoutApi, type LibraryKind } from './api';

/** The lesson that gets a handout. */
export interface HandoutTarget {
  scheduleId?: string;
  /** The link whose handout is replaced. */
  id?: string;
  replaceType?: number;
  replaceStatus?: string;
}

/** Loads the files of an item once. The screen is covered meanwhile, so that a second tap links nothing twice. */
async function lecturesOf(item: LibraryItem) {
  if (!item.lectures)
    await attempt('正在获取文件详情', async () => {
      const { approvedDetailDto } = await LibraryApi.LibraryGetDetails(item);
      const [entry] = JSON.parse(approvedDetailDto.body) as { value?: { lecture?: LectureFile[] } }[];
      const lectures = entry?.value?.lecture;
      if (Array.isArray(lectures)) item.lectures = lectures;
    });
  return item.lectures;
}

/** Goes on with the item's file, or with the one of several that the user chooses. */
async function withLecture(item: LibraryItem, texts: { title: string; nothing: string }, goOn: (file: LectureFile) => unknown) {
  const screen = screenInFront();
  const lectures = await lecturesOf(item);
  if (!lectures || !screen.isInFront()) return;
  if (!lectures.length) return notice.text(texts.nothing);
  if (lectures.length === 1) return goOn(lectures[0]);
  ChoiceAlert({
    title: texts.title,
    data: lectures.map(({ id, name }) => ({ id, name })),
    onPress: (chosen) => void (chosen ? goOn(lectures.find(({ id }) => id === chosen.id)!) : notice.text('请选择文件')),
  });
}

export const LibraryItemPreviewHandle = (item: LibraryItem) =>
  withLecture(item, { title: '请选择要预览的讲义：', nothing: '无预览文件' }, LibraryFilePreviewHandle);

/** Makes what links a file of an item to the lesson, or replaces the lesson's handout with it. */
export const handoutLinking =
  (kind: LibraryKind, { scheduleId = '', id, replaceType = 0, replaceStatus = '' }: HandoutTarget) =>
  (item: LibraryItem) =>
    withLecture(item, { title: '请选择要关联的讲义：', nothing: '无关联文件' }, ({ id: handoutId, name: handoutName }) =>
      sendAndClose({
        working: '提交中...',
        send: () =>
          id
            ? HandoutApi.modifyHandout({ id, type: kind, handoutId, handoutName, replaceType, replaceStatus })
            : HandoutApi.relationHandout({ scheduleId, handoutType: kind, handoutId, handoutName }),
      }),
    );

/** Opens the handout of a lesson by the id of its file. */
export async function previewHandout(handoutId: string) {
  const screen = screenInFront();
  let files: LectureFile[] = [];
  if (!(await LazyRequest(async () => (files = await GrowthTaskApi.getCloudDiskFileById(handoutId, true)), ''))) return;
  if (!files.length) notice.text('文件已被删除');
  else if (screen.isInFront()) LibraryFilePreviewHandle(files[0]);
}
