import { file } from './families/file';

export const cloudDiskPPT = file('#FEA878', '#FE8E67', '<path d="M14.5 32V19h6a4.3 4.3 0 0 1 0 8.6h-6"/>');
