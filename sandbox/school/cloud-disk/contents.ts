import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { withGap } from '../../files/withGap';

const stored = (path: string) => () => readFileSync(join(__dirname, path));
const sample = (name: string) => stored(`../../files/${name}`);
const text = (content: string) => () => Buffer.from(content);

/** A film may end with a box that players skip. */
function withFreeSpace(film: Buffer, size: number) {
  const box = Buffer.alloc(size - film.length);
  box.writeUInt32BE(box.length);
  box.write('free', 4);
  return Buffer.concat([film, box]);
}

/** What the seeded files hold. Files that are too large for the repository are made when somebody first needs them. */
const contents = {
  'handout.pdf': sample('handout.pdf'),
  'handbook.pdf': sample('handbook.pdf'),
  'exam.docx': sample('exam.docx'),
  'scores.xlsx': sample('scores.xlsx'),
  'slides.pptx': sample('slides.pptx'),
  'large.pptx': () => withGap(sample('slides.pptx')(), 6 * 1024 ** 2),
  'lesson.mp4': sample('lesson.mp4'),
  'large.pdf': () => Buffer.concat([sample('handout.pdf')()], 20 * 1024 ** 2),
  'long.mp4': () => withFreeSpace(sample('lesson.mp4')(), 30 * 1024 ** 2),
  'hall.jpg': stored('../approvals/hall.jpg'),
  'certificate.jpg': stored('../approvals/certificate.jpg'),
  'minutes.txt': text('周例会纪要\n\n一、开学工作安排\n二、公开课时间\n三、家长会准备\n'),
  'guide.md': sample('guide.md'),
  'material.zip': sample('exam.docx'),
  'empty.txt': text(''),
};

export type ContentName = keyof typeof contents;

const made = new Map<ContentName, Buffer>();

export function contentOf(name: ContentName) {
  if (!made.has(name)) made.set(name, contents[name]());
  return made.get(name)!;
}
