import { createContext } from 'react';

/** A file of a teaching-library item, with what a preview needs to know of it. */
export interface LectureFile {
  name?: string;
  suffix?: string;
  category?: string;
  size?: number;
  [field: string]: unknown;
}

/** The page that shows a record opens its lecture files; elsewhere they can't be opened. */
export const PreviewContext = createContext<{ previewHandle: (file: LectureFile) => void }>({ previewHandle: () => {} });
