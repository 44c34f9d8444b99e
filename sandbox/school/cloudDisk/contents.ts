import { readFileSync } from 'node:fs';
import { join } from 'node:path';

const stored = (path: string) => () => readFileSync(join(__dirname, path));
const text = (content: string) => () => Buffer.from(content);

/** What the seeded files hold. Files that are too large for the repository are made when somebody first needs them. */
const contents = {
  'handout.pdf': text('%PDF-1.4'),
  'exam.docx': text('docx'),
  'scores.xlsx': text('xlsx'),
  'slides.pptx': text('pptx'),
  'large.pptx': () => Buffer.alloc(6 * 1024 ** 2),
  'lesson.mp4': text('mp4'),
  'hall.jpg': stored('../approvals/hall.jpg'),
  'certificate.jpg': stored('../approvals/certificate.jpg'),
  'minutes.txt': text('周例会纪要\n\n一、开学工作安排\n二、公开课时间\n三、家长会准备\n'),
  'guide.md': text('# 云盘使用说明\n\n- 长按文件可以多选\n- 删除的文件在回收站保留 **30 天**\n'),
  'material.zip': text('PK'),
  'empty.txt': text(''),
};

export type ContentName = keyof typeof contents;

const made = new Map<ContentName, Buffer>();

export function contentOf(name: ContentName) {
  if (!made.has(name)) made.set(name, contents[name]());
  return made.get(name)!;
}
