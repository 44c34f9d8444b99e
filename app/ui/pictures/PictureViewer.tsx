import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { PictureGallery, type PictureGalleryProps } from './PictureGallery';

interface PictureViewerProps extends PictureGalleryProps {
  /** What opens above the viewer, such as a video player. It has to be inside, because an iPhone shows no second window beside this one. */
  children?: ReactNode;
}

/** Pictures over the whole screen, while it is drawn: pinch, double tap, swipe; a tap, a pull down or the back button closes. */
export function PictureViewer({ children, ...gallery }: PictureViewerProps) {
  return (
    <Modal visible transparent statusBarTranslucent animationType="fade" onRequestClose={gallery.onClose}>
      <PictureGallery {...gallery} />
      {children}
    </Modal>
  );
}
