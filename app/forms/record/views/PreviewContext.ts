import { createContext } from 'react';
import type { CloudDiskItem } from '../../../services/cloud-disk/cloudDisk';

/** The page that shows a record opens its lecture files; elsewhere they can't be opened. */
export const PreviewContext = createContext<{ previewHandle: (file: CloudDiskItem) => void }>({ previewHandle: () => {} });
