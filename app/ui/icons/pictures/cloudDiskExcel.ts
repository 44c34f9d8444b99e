import { file } from './families/file';

export const cloudDiskExcel = file('#5AE2C4', '#23CFAF', '<path d="M13.5 19l12 13M25.5 19l-12 13"/>');
