import { file } from './families/file';

export const cloudDiskPdf = file(
  '#FF7777',
  '#FF6060',
  '<path d="M8.8 31V20.5h2.7a3.2 3.2 0 0 1 0 6.4H8.8M17.3 20.5V31h1.4a3.8 3.8 0 0 0 3.8-3.8v-2.9a3.8 3.8 0 0 0-3.8-3.8zM27 31V20.5h4.2M27 25.8h3.4" stroke-width="2.3"/>',
);
