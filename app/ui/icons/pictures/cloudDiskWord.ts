import { file } from './families/file';

export const cloudDiskWord = file('#73BFFE', '#68A2F1', '<path d="M10.5 19.5L14.5 32l5-11 5 11 4-12.5"/>');
