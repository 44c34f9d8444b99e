import { file } from './families/file';

export const cloudDiskTXT = file('#94daff', '#3ebefd', '<path d="M11 19.5h17M11 26h17M11 32.5h9" stroke-width="2.8"/>', 38.068, 39.676);
