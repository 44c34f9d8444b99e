import { type ComponentProps, lazy, Suspense } from 'react';
import type * as gestures from './gestures.tsx';

/**
 * What follows a finger needs large libraries. Browsers load them with the first such view, because they start faster without. All such views
 * stand in one file: what two files of this kind share would be loaded at the start.
 */
const load = () => import('./gestures.tsx');

const Gallery = lazy(async () => ({ default: (await load()).PictureGallery }));
const Sortable = lazy(async () => ({ default: (await load()).SortableRows }));
const Swiped = lazy(async () => ({ default: (await load()).SwipeRow }));

export const PictureGallery = (props: ComponentProps<typeof gestures.PictureGallery>) => (
  <Suspense>
    <Gallery {...props} />
  </Suspense>
);

export const SortableRows = (props: ComponentProps<typeof gestures.SortableRows>) => (
  <Suspense>
    <Sortable {...props} />
  </Suspense>
);

/** Until the libraries are there, the row stays in place. */
export const SwipeRow = (props: ComponentProps<typeof gestures.SwipeRow>) => (
  <Suspense fallback={props.children}>
    <Swiped {...props} />
  </Suspense>
);
