import { PictureGallery } from '../touch/gestures';
import { FullWindow } from '../views/FullWindow';
import type { PictureGalleryProps } from './PictureGallery';

/** Pictures over the whole screen, while it is drawn: pinch, double tap, swipe; a tap, a pull down or the back button closes. */
export const PictureViewer = (gallery: PictureGalleryProps) => (
  <FullWindow onClose={gallery.onClose}>
    <PictureGallery {...gallery} />
  </FullWindow>
);
