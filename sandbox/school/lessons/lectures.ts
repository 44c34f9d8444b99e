import dayjs from 'dayjs';
import type { Approval } from '../approvals';
import { fillIn } from '../approvals/filledForms';
import type { FormTemplate } from '../approvals/formTemplates';
import { addEntry, type CloudDisk, createFile, type DiskEntry, topFolder } from '../cloud-disk';
import type { ContentName } from '../cloud-disk/contents';
import { grades } from '../grades';
import { type Person, userIdOf } from '../people';

const [ORG, KEEPER] = ['t1-o-3', userIdOf(16)];
const FOLDER = 'lectures';

/** Text handouts and videos, with the files of each. */
const TEXT = 0;
const VIDEO = 1;

interface Lecture {
  name: string;
  subject: string;
  type: typeof TEXT | typeof VIDEO;
  files: [name: string, content: ContentName][];
}

const lectures: Lecture[] = [
  { name: '分数的初步认识', subject: '数学', type: TEXT, files: [['分数的初步认识.pdf', 'handout.pdf']] },
  {
    name: '一般过去时专题',
    subject: '英语',
    type: TEXT,
    files: [
      ['一般过去时讲解.pdf', 'handout.pdf'],
      ['一般过去时练习.docx', 'exam.docx'],
      ['配套素材.zip', 'material.zip'],
    ],
  },
  { name: '阅读理解技巧', subject: '语文', type: TEXT, files: [['阅读理解技巧.pptx', 'slides.pptx']] },
  { name: '浮力实验报告', subject: '物理', type: TEXT, files: [] },
  { name: '初中几何总复习（高清扫描）', subject: '数学', type: TEXT, files: [['初中几何总复习.pdf', 'large.pdf']] },
  { name: '二次函数公开课', subject: '数学', type: VIDEO, files: [['二次函数公开课.mp4', 'long.mp4']] },
  {
    name: '音标发音示范',
    subject: '英语',
    type: VIDEO,
    files: [
      ['元音.mp4', 'lesson.mp4'],
      ['辅音.mp4', 'lesson.mp4'],
    ],
  },
];

const fileId = (lecture: number, file: number) => `lecture-file-${lecture + 1}-${file + 1}`;

const files = lectures.flatMap((lecture, index) => lecture.files.map(([name], place) => ({ id: fileId(index, place), name })));

/** One of the files that lessons are linked to. */
export const lectureFile = (place: number) => files[place % files.length];

/** They lie in the space of one colleague: the library opens them for all. */
export function addLectureFiles(disk: CloudDisk) {
  const place = { orgId: ORG, owner: KEEPER, updatedAt: dayjs().subtract(40, 'day').toISOString() };
  addEntry(disk, { ...place, id: FOLDER, parentId: topFolder(disk, ORG, KEEPER).id, name: '资料库讲义' });
  lectures.forEach((lecture, index) =>
    lecture.files.forEach(([name, content], at) => {
      const id = fileId(index, at);
      addEntry(disk, { ...place, id, parentId: FOLDER, name, file: createFile(id, name, content) });
    }),
  );
}

/** What a form says of a file. */
const toLectureFile = ({ id, name, file, owner }: DiskEntry) => ({
  ...{ id, name, suffix: file!.suffix, category: file!.category, size: file!.content.length, createdBy: owner, status: '1' },
  url: [`/files/${file!.key.split('/').map(encodeURIComponent).join('/')}`],
});

const COUNT = 38;

/** By place in the school's list. */
const AUTHORS = [5, 7, 9, 17, 4];

const versions = ['人教版', '北师大版', '外研版'];

/** What colleagues have put into the teaching library. One in thirteen was refused. */
export function lectureForms(templates: FormTemplate[], people: Person[], disk: CloudDisk): Approval[] {
  const template = templates.find(({ id }) => id === 'form-lecture')!;
  return Array.from({ length: COUNT }, (_, index) => {
    const place = index % lectures.length;
    const round = Math.floor(index / lectures.length);
    const { name, subject, type, files: own } = lectures[place];
    const value = {
      ...{ subject, lectureType: type, grade: grades[(index * 5) % grades.length].value, version: versions[index % versions.length] },
      student: String(index % 4),
      dataName: round ? `${name}（${round + 1}）` : name,
      year: String(dayjs().year() - (index % 3)),
      lecture: own.map((_file, at) => toLectureFile(disk.get(fileId(place, at))!)),
    };
    const form = fillIn(
      template,
      people,
      { lecture: [value] },
      {
        formId: `JY${String(index + 1).padStart(6, '0')}`,
        createdAt: dayjs()
          .subtract(index * 2 + 1, 'day')
          .toISOString(),
        userId: userIdOf(AUTHORS[index % AUTHORS.length]),
        variant: 0,
      },
    );
    return index % 13 === 11 ? { ...form, status: 'rejected' } : form;
  });
}
