import type { FormSubmission } from '../../../app/services/approvals/FormApi';
import { type MaintainRecord, MaintainRecordType } from '../../../app/services/students/MaintainRecord';
import { formSubmission } from '../approvals/formSubmission';
import { openSchool } from '../openSchool';
import { maintenance } from './maintenance';
import { studentHistory } from './studentHistory';

const [TEACHER, STRANGER] = [1, 14];
/** A student with many records and calls. */
const STUDENT = 's271';

const endpoints = { ...maintenance, ...formSubmission, ...studentHistory };

function open() {
  const school = openSchool(endpoints);
  const list = (query: object = {}): { total: number; data: MaintainRecord[] } =>
    school.ask(TEACHER, 'GET api/my/student/detail/uphold/list', { id: STUDENT, size: 50, ...query });
  const read = (person: number, id: string): MaintainRecord => school.ask(person, 'GET api/my/student/uphold', { id });
  return { ...school, list, read };
}

const form = (recordId: string): FormSubmission => ({
  templateId: 'form-maintain',
  formInstFuncRelDto: { funcSecondId: 'MyStudent', funcSubId: 'MyStudentVisit', recordId },
  formValue: [{ id: 'content', componentName: 'Textarea', value: '进步很大' }],
  tasks: [],
});

test('a record is added by whoever looks after the student, with its form, and stands in the history', () => {
  const { ask, list, read, approvals } = open();
  const add = (person: number) =>
    ask(person, 'POST api/my/student/uphold', {
      type: MaintainRecordType.visit,
      familyName: '郭丽萍',
      duration: 1800,
      studentId: STUDENT,
      apply: form(STUDENT),
    });
  const before = [list().total, approvals.length];
  expect(() => add(STRANGER)).toThrow('只有学员的负责人和老师可以操作');
  expect([list().total, approvals.length]).toEqual(before);
  add(TEACHER);
  const [newest] = list().data;
  expect(newest).toMatchObject({ name: '常规沟通', familyName: '郭丽萍', username: '王静', partakeUsers: [], canOperation: false });
  expect(approvals.find(({ formId }) => formId === read(STRANGER, newest.id).formInstId)?.body).toEqual(form('').formValue);
  const [latest] = ask(STRANGER, 'POST api/my/student/history/list', { studentId: STUDENT });
  expect(latest).toMatchObject({ title: '常规沟通', description: '维护对象：郭丽萍', createdBy: '王静' });
});

test('one form is attached later, never by a stranger; a call offers none', () => {
  const { ask, list, read } = open();
  const attach = (person: number, id: string) => () => ask(person, 'POST api-hz/flow/submit/approve', form(id));
  const free = list().data.find(({ name, formInstId }) => name === '家长会' && !formInstId)!;
  const call = list().data.find(({ name }) => name === '回访')!;
  expect([read(TEACHER, free.id), read(STRANGER, free.id), call].map(({ canOperation }) => canOperation)).toEqual([true, false, false]);
  expect(attach(STRANGER, free.id)).toThrow('该维护记录不能添加表单');
  attach(TEACHER, free.id)();
  expect(read(TEACHER, free.id)).toMatchObject({ formInstId: expect.any(String), canOperation: false });
  expect(attach(TEACHER, free.id)).toThrow('该维护记录不能添加表单');
});

test.each([
  [{ types: '2' }, ['家长会']],
  [{ types: ['1', '3'] }, ['常规沟通', '教讨会']],
  [{ name: '陈思雨' }, []],
])('%j finds %j', (query, names) => {
  const found = open().list(query);
  expect([...new Set(found.data.map(({ name }) => name))].sort()).toEqual(names);
});
