import { file } from './families/file';

export const cloudDIskMD = file(
  '#aac0ff',
  '#817cff',
  '<path d="M9.2 31V20.5l4.6 5.2 4.6-5.2V31M26.5 20.5V31M22.8 27.4l3.7 3.7 3.7-3.7" stroke-width="2.6"/>',
  38.068,
  39.676,
);
