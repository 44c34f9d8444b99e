// The views that follow a finger.
export { PictureGallery } from '../pictures/PictureGallery';
export { SortableRows } from '../views/SortableRows';
export { SwipeRow } from '../views/SwipeRow';
