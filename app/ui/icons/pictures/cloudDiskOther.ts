import { file } from './families/file';

export const cloudDiskOther = file('#C2D9E5', '#B8CED9', '<path d="M12 25.5v.01M19.5 25.5v.01M27 25.5v.01" stroke-width="4.5"/>');
