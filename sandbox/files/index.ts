import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { storage } from '../objectStorage';
import type { World } from '../world';
import { withGap } from './withGap';

/** Kinds that the cloud disk tells apart. */
type Category = '1' | '2' | '3' | '4';

export interface SampleFile {
  name: string;
  suffix: string;
  category: Category;
  content: Buffer;
}

const read = (file: string) => readFileSync(join(__dirname, file));

const sample = (name: string, category: Category, content: Buffer): SampleFile => ({
  name,
  suffix: name.split('.').pop()!,
  category,
  content,
});

const LARGE = 6 * 1024 * 1024;

/** Small files of every kind that people keep; all of them really open, except the empty one and the archive. */
export const sampleFiles = {
  handbook: sample('教师培训手册.pdf', '1', read('handbook.pdf')),
  lesson: sample('两位数乘两位数教案.docx', '1', read('lesson.docx')),
  scores: sample('期中成绩.xlsx', '1', read('scores.xlsx')),
  slides: sample('走进秋天.pptx', '1', read('autumn.pptx')),
  largeSlides: sample('走进秋天（含录音）.pptx', '1', withGap(read('autumn.pptx'), LARGE)),
  notes: sample('家长会记录.txt', '1', read('notes.txt')),
  guide: sample('新教师指南.md', '1', read('guide.md')),
  poster: sample('校园开放日海报.jpg', '3', read('poster.jpg')),
  timetable: sample('课程表.png', '3', read('timetable.png')),
  tour: sample('校园导览.mp4', '2', read('tour.mp4')),
  empty: sample('未命名.txt', '1', Buffer.alloc(0)),
  archive: sample('备课资料.zip', '4', read('lesson.docx')),
};

const TYPES: Record<string, string> = {
  pdf: 'application/pdf',
  txt: 'text/plain; charset=utf-8',
  md: 'text/markdown; charset=utf-8',
  jpg: 'image/jpeg',
  png: 'image/png',
  mp4: 'video/mp4',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
};

/** Puts a file into the object storage; it lies at `/files/` and the key. */
export const keepSample = (world: World, key: string, { suffix, content }: SampleFile, isPrivate = true) =>
  void storage(world).files.set(key, { content, type: TYPES[suffix] ?? 'application/octet-stream', isPrivate });
