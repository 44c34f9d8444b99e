import { Modal } from 'react-native';
import { PictureGallery, type PictureGalleryProps } from './PictureGallery';

/** Pictures over the whole screen, while it is drawn: pinch, double tap, swipe; a tap, a pull down or the back button closes. */
export function PictureViewer(props: PictureGalleryProps) {
  return (
    <Modal visible transparent statusBarTranslucent animationType="fade" onRequestClose={props.onClose}>
      <PictureGallery {...props} />
    </Modal>
  );
}
