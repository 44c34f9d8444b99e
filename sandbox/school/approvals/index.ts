import dayjs from 'dayjs';
import type { StoredItem } from '../../../app/forms/record/storedValues';
import type { TemplateItem } from '../../../app/forms/template/settings';
import type { AuditRecord, FlowTask, FlowTaskCandidate } from '../../../app/services/approvals/AuditDetailInterFace';
import type { FunctionLink } from '../../../app/services/approvals/FormApi';
import { dayAt } from '../parents/history';
import { type Person, userIdOf } from '../people';
import { createArchive } from './archive';
import * as filled from './filled';
import type { FormTemplate } from './formTemplates';
import { agreed, asked, idle, type Part, type Plan, plan, refused, type Step, step } from './plan';

/** A submitted form with the approval that it runs through, if any. */
export interface Approval extends Omit<AuditRecord, 'body' | 'formBody'> {
  formId: string;
  tenantId: string;
  templateId: string;
  startUserId: string;
  /** Those who have opened what was copied to or shared with them. */
  readBy: string[];
  body: StoredItem[];
  /** The template as it was when the form was submitted. */
  formBody: TemplateItem[];
  /** The record that it was filled in for. */
  link?: FunctionLink;
  withdrawnAt?: string;
}

const plans: Plan[] = [
  plan(
    'form-leave',
    5,
    'pending',
    filled.sickLeave,
    step('one', 'approved', agreed(3, '课已经调好，好好休息。', 16)),
    step('one', 'pending', asked(1)),
    step('copy', 'created', idle(2), idle(14)),
  ),
  plan(
    'form-activity',
    4,
    'pending',
    filled.activity,
    step('and', 'pending', agreed(3, '同意，注意路上安全。'), asked(1), asked(2)),
    step('copy', 'created', idle(14)),
  ),
  plan('form-travel', 1, 'pending', filled.trip, step('one', 'pending', asked(2)), step('copy', 'created', idle(23))),
  plan(
    'form-expense',
    7,
    'approved',
    filled.expense,
    step('or', 'approved', idle(3), agreed(1, '票据齐全。')),
    step('one', 'approved', agreed(23)),
    step('copy', 'approved', idle(2), idle(14)),
  ),
  plan(
    'form-adjustment',
    6,
    'rejected',
    filled.correction,
    step('or', 'rejected', idle(1), refused(3, '本月补卡已有三次，请按时打卡。')),
    step('one', 'created', idle(2)),
  ),
  plan(
    'form-expense',
    1,
    'cancel',
    filled.expense,
    step('one', 'approved', agreed(2)),
    step('one', 'pending', asked(23)),
    step('copy', 'created', idle(14)),
  ),
  plan('form-maintain', 12, 'approved', { way: '电话', content: '家长反馈孩子最近完成作业更主动，希望增加一次答疑。' }),
  plan(
    'form-refund',
    13,
    'pending',
    filled.refund,
    step('one', 'approved', agreed(10, '已和家长当面沟通。')),
    step('or', 'pending', asked(1), asked(2)),
  ),
  plan('form-recommendation', 11, 'approved', filled.recommendation, step('one', 'approved', agreed(10))),
  plan('form-entry', 2, 'pending', filled.entry, step('one', 'pending', asked(1))),
  plan('form-resignation', 5, 'pending', filled.resignation, step('and', 'pending', asked(3), asked(2))),
  plan('form-student-leave', 12, 'approved', filled.studentLeave, step('one', 'approved', agreed(5)), step('copy', 'approved', idle(1))),
  plan('form-lecture', 4, 'pending', filled.lecture, step('one', 'pending', asked(3))),
  plan('form-everything', 2, 'pending', filled.everything, step('one', 'pending', asked(1))),
];

const HOUR = 60 * 60 * 1000;
const FIRST_DAY = -5;
const A_DAY = 3;

/** The people of the school have asked for a few things on each of the last days. */
const askedAt = (place: number) => Date.parse(dayAt(FIRST_DAY + Math.floor(place / A_DAY), 9 + (place % A_DAY) * 2));

const numberOf = (kind: string, createdAt: number, place: number) =>
  `${kind}${dayjs(createdAt).format('YYYYMMDD')}${String(place).padStart(4, '0')}`;

/** The number of an approval, which tells its day. */
export const procIdOf = (createdAt: number, place: number) => numberOf('SP', createdAt, place);

/** Forms whose own number people read. */
const numbered: Record<string, string> = { 'form-refund': 'TF', 'form-card-refund': 'TF', 'form-recommendation': 'TJ' };

export const formIdOf = (templateId: string, createdAt: number, place: number) =>
  numbered[templateId] ? numberOf(numbered[templateId], createdAt, place) : `approval-${place}`;

const isDecided = (status?: string) => status === 'approved' || status === 'rejected';

/** What people have asked for, and how far it has come. */
export function createApprovals(people: Person[], templates: FormTemplate[]): Approval[] {
  const nameOf = (place: number) => people[place - 1].name;

  const candidateOf = ({ person, status, remark, sharedWith = [] }: Part, claimTime: string): FlowTaskCandidate => ({
    userId: userIdOf(person),
    userName: nameOf(person),
    status,
    ...(isDecided(status) && { claimTime }),
    remark,
    ...(sharedWith.length && { sharePersonList: sharedWith.map((reader) => ({ userId: userIdOf(reader), userName: nameOf(reader) })) }),
  });

  return [...plans, ...createArchive(askedAt(0))].map(({ template, by, status, values, steps, readBy = [], ...more }, index) => {
    const createdAt = more.createdAt ?? askedAt(index);
    const formId = formIdOf(template, createdAt, index + 1);
    const { tenantId, name, items } = templates.find(({ id }) => id === template)!;

    const taskOf = ({ taskType, status: taskStatus, parts }: Step, place: number): FlowTask => {
      const claimTime = new Date(createdAt + (place + 1) * 2 * HOUR).toISOString();
      return {
        taskId: `${formId}-task-${place + 1}`,
        taskType,
        status: taskStatus,
        // People who decide together have to write an opinion.
        approveOpinion: taskType === 'and',
        ...(isDecided(taskStatus) && { claimTime }),
        candidateList: parts.map((part) => candidateOf(part, claimTime)),
      };
    };

    return {
      formId,
      tenantId,
      templateId: template,
      name,
      startUserId: userIdOf(by),
      startUserName: nameOf(by),
      readBy: readBy.map(userIdOf),
      status,
      createdAt: new Date(createdAt).toISOString(),
      body: items.map(({ componentName, props }) => ({ id: props.id!, componentName, value: values[props.id!] })),
      formBody: items,
      ...(steps && { procId: procIdOf(createdAt, index + 1), flowTaskList: steps.map(taskOf) }),
    };
  });
}
