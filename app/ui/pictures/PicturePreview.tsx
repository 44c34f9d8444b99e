import { savePicture } from '../../native/savePicture';
import { notice } from '../../services/notices/notice';
import { offer } from '../dialogs/offer';
import { PictureViewer } from './PictureViewer';

interface PicturePreviewProps {
  previewImages?: { url: string }[];
  /** -1 while no picture is looked at. */
  currentIndex?: number;
  setCurrentIndex: (index: number) => void;
}

/** Each saved copy gets a name of its own. */
const save = (url: string) =>
  savePicture(url, `vk${Date.now()}.png`).then(
    () => notice.text('已保存'),
    () => notice.text('保存失败'),
  );

/** Pictures over the whole screen; a long press offers to keep the one that is shown. */
export function PicturePreview({ previewImages = [], currentIndex = -1, setCurrentIndex }: PicturePreviewProps) {
  const picture = previewImages[currentIndex];
  return (
    picture && (
      <PictureViewer
        pictures={previewImages}
        initialIndex={currentIndex}
        onChange={setCurrentIndex}
        onLongPress={() => offer(['保存图片'], () => void save(picture.url))}
        onClose={() => setCurrentIndex(-1)}
      />
    )
  );
}
