import type { LibraryItem, LibraryListParams, LibraryPage } from '../../../app/screens/lessons/library/api';
import type { PersonalLibraryParams } from '../../../app/screens/lessons/library/api';
import type { CloudDiskItem } from '../../../app/services/cloud-disk/cloudDisk';
import type { Approval } from '../../school/approvals';
import { campusOf, organisationsOf } from '../../school/membership';
import { perWorld } from '../../world';
import { type Call, type Endpoints, pageOf, type Place, Refused } from '../endpoint';

interface LectureValue {
  grade: string;
  subject: string;
  version: string;
  /** For which students; a number as a text. */
  student: string;
  dataName: string;
  year: string;
  /** 0 a text, 1 a video. */
  lectureType: number;
  lecture: CloudDiskItem[];
}

const lectureOf = ({ body }: Approval) => body[0].value as LectureValue;

/** The submitted forms that put something into the library. Everybody sees an item once its form is approved. */
const lecturesOf = ({ world, tenantId }: Pick<Call, 'world' | 'tenantId'>) =>
  world.school.approvals.filter((form) => form.templateId === 'form-lecture' && form.tenantId === tenantId);

/** How often items were looked at and used. */
const counters = perWorld(() => ({ browse_num: new Map<string, number>(), downloads_num: new Map<string, number>() }));

const started = (formId: string, column: 'browse_num' | 'downloads_num') =>
  (Number(formId.replace(/\D/g, '')) * (column === 'browse_num' ? 37 : 53)) % 101;

const countOf = ({ world }: Pick<Call, 'world'>, formId: string, column: 'browse_num' | 'downloads_num') =>
  started(formId, column) + (counters(world)[column].get(formId) ?? 0);

function countOne({ world }: Call, formId: string, column: 'browse_num' | 'downloads_num') {
  const counts = counters(world)[column];
  counts.set(formId, (counts.get(formId) ?? 0) + 1);
}

function toItem(form: Approval): LibraryItem {
  const { dataName, grade, subject, version, student, year } = lectureOf(form);
  return {
    ...{ flowFormInstId: form.formId, templateId: form.templateId, uploadName: form.startUserName, name: dataName, grade, subject },
    uploadTime: String(form.createdAt),
    textbookVersion: version,
    applyDegree: Number(student),
    applyYear: Number(year),
  };
}

/** Whether the library gives the caller a file of the cloud disk to read. */
export const isLecture = (call: Call, fileId: string) =>
  lecturesOf(call).some((form) => lectureOf(form).lecture.some(({ id }) => id === fileId));

/** A file of an approved library item: such files can be linked to lessons. */
export function lectureFileOf(call: Call, fileId: string) {
  const form = lecturesOf(call).find((one) => one.status === 'approved' && lectureOf(one).lecture.some(({ id }) => id === fileId));
  if (!form) throw new Refused('该讲义不存在或未通过审批');
  countOne(call, form.formId, 'downloads_num');
  return lectureOf(form).lecture.find(({ id }) => id === fileId)!;
}

const newestFirst = (one: Approval, other: Approval) => new Date(other.createdAt!).getTime() - new Date(one.createdAt!).getTime();

const page = (forms: Approval[], place: Place): LibraryPage => {
  const { total, data } = pageOf(forms, place);
  return { total, data: data.map(toItem) };
};

/** Handouts and videos that colleagues teach with. */
export const library: Endpoints = {
  'POST api-hz/database/list'(call: Call<LibraryListParams & Place>) {
    const { dataType, orderByColumn: column, orgId: orgs = [], applyDegree, applyYear, gradeId } = call.body;
    const { school } = call.world;
    const worksIn = ({ startUserId }: Approval) =>
      school.positions.some((position) => position.userId === startUserId && orgs.includes(campusOf(school, position.orgId).id));
    const found = lecturesOf(call)
      .filter((form) => {
        const { lectureType, student, year, grade } = lectureOf(form);
        return (
          form.status === 'approved' &&
          lectureType === dataType &&
          (!orgs.length || worksIn(form)) &&
          (!applyDegree || student === applyDegree) &&
          (!applyYear || Number(year) === applyYear) &&
          (!gradeId || grade === gradeId)
        );
      })
      .sort(newestFirst);
    if (column) found.sort((one, other) => countOf(call, other.formId, column) - countOf(call, one.formId, column));
    return page(found, call.body);
  },

  'POST api-hz/database/user-list'(call: Call<PersonalLibraryParams & Place>) {
    const { dataType, approvalStatus, applyDegree, applyYear, gradeId } = call.body;
    const found = lecturesOf(call).filter((form) => {
      const { lectureType, student, year, grade } = lectureOf(form);
      return (
        form.startUserId === call.user.userId &&
        lectureType === dataType &&
        (!approvalStatus || form.status === approvalStatus) &&
        (applyDegree === undefined || Number(student) === applyDegree) &&
        (!applyYear || Number(year) === applyYear) &&
        (!gradeId || grade === gradeId)
      );
    });
    return page(found.sort(newestFirst), call.body);
  },

  'POST api-hz/database/details'(call: Call<{ formId: string; id: string }>) {
    const form = lecturesOf(call).find(({ formId }) => formId === call.body.formId);
    const isColleague = organisationsOf(call.world.school, call.user.userId).some(({ tenantId }) => tenantId === form?.tenantId);
    if (!form || !isColleague) throw new Refused('该资料不存在');
    countOne(call, form.formId, 'browse_num');
    return { approvedDetailDto: { body: JSON.stringify(form.body).replaceAll('"/files/', `"${call.origin}/files/`) } };
  },
};
