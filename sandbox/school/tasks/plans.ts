/*
 * Describes the tasks that people have, in a short form that `createTask` later expands into full
 * records. Three sources are joined: hand-written special tasks, a generated series for the
 * headmistress, and monthly duties given to staff by campus and role. Dates are day counts and
 * people are places, so the plans hold no fixed dates. The order of the joined list matters,
 * because task ids are numbered from it.
 */
import { EventUnit, TaskEventType, TaskType } from '../../../app/services/tasks/GrowthTask';
import { userIdOf } from '../people';
import type { GrowEvent, GrowTask } from './records';
import { levelOf } from './roles';
import { studyFile } from './studyFiles';

/**
 * `createTask` assigns `id` and `orders` from the event's position and sets `opens` to `withStage`
 * where a plan leaves it out.
 */
export type EventPlan = Omit<GrowEvent, 'id' | 'orders' | 'opens'> & Partial<Pick<GrowEvent, 'opens'>>;

/** People stand by their place in the school's list, days count from today. */
export interface TaskPlan {
  name: string;
  person: number;
  /**
   * Left out, it means `t1-o`. The part before the first hyphen is taken as the tenant when the
   * role id is built.
   */
  orgId?: string;
  role: string;
  level?: string;
  isOther?: boolean;
  publisher?: number;
  /**
   * Days ago, while `ends` counts days ahead and is negative once the deadline has passed.
   */
  published: number;
  ends: number;
  /**
   * Days ago, with 0 for today; left out while the task is not done.
   */
  completed?: number;
  /**
   * Money is in fen, so 50000 is 500 yuan. Amounts of 0 bring no reward when the task is done.
   */
  rewards?: [money: number, experience: number, integral: number, prestige: number];
  certificates?: string[];
  /**
   * The outer list holds the stages in order, the inner ones the events of each stage.
   */
  stages: EventPlan[][];
}

const { WORK, LEARNING_DATABASE, LEARNING_CLOUD_DISK, EXAMINATION } = TaskEventType;

/**
 * `completed` may exceed `target`: the lesson plans stand at 36 of 30.
 */
const work = (name: string, completed: number, target: number, source: string, type = EventUnit.PIECE): EventPlan => ({
  name,
  kind: WORK,
  work: { type, completed, target, source },
});
/**
 * `rest` is spread last, so it can override what is set here.
 */
const read = (name: string, file: string, rest?: Partial<EventPlan>): EventPlan => ({
  name,
  kind: LEARNING_DATABASE,
  fileId: studyFile(file),
  ...rest,
});
/**
 * `paperId` has to be a key of `papers`. The event may have a name of its own: 消防安全复测 uses the
 * paper `safety`.
 */
const exam = (name: string, paperId: string, rest?: Partial<EventPlan>): EventPlan => ({ name, kind: EXAMINATION, paperId, ...rest });

const HEAD = { person: 1, role: '校长' };
/**
 * The level matches the one that `furtherRoles` gives this person for the same role.
 */
const TRAINER = { person: 1, role: '培训讲师', level: '3级' };

/**
 * `createGrowth` looks up three of these tasks, and exams within them, by name to add past
 * attempts; renaming one means changing it there too.
 */
const special: TaskPlan[] = [
  {
    ...TRAINER,
    name: '新任讲师上岗培训',
    published: 2,
    ends: 26,
    rewards: [50000, 120, 80, 30],
    certificates: ['讲师上岗证', '课堂管理证书'],
    stages: [
      [
        read('学习《教师手册》', 'handbook'),
        read('观摩公开课', 'course'),
        read('补充资料', 'later'),
        read('下载历年题库', 'archive', { isLearned: true }),
        { ...read('观看示范课', 'film'), kind: LEARNING_CLOUD_DISK },
      ],
      [
        exam('教师职业规范考试', 'ethics', { opens: 'always' }),
        exam('消防安全小测', 'safety', { opens: 'always' }),
        exam('《教师手册》开卷考试', 'manual', { opens: 'always' }),
      ],
      [work('完成新生试讲', 3, 12, '试听课', EventUnit.CLASS), work('讲授课酬', 12345, 100000, '课时费', EventUnit.MONEY)],
    ],
  },
  {
    ...TRAINER,
    name: '口算基本功训练',
    published: 40,
    ends: 20,
    rewards: [19900, 60, 0, 0],
    certificates: ['口算教学证书'],
    stages: [
      [exam('口算基本功考试', 'arithmetic'), exam('教学规范考试', 'ethics'), exam('消防安全复测', 'safety', { opens: 'afterPrevious' })],
    ],
  },
  {
    ...TRAINER,
    name: '编写校本教案',
    published: 70,
    ends: 5,
    completed: 12,
    rewards: [80000, 200, 100, 50],
    certificates: ['教案设计证书'],
    stages: [[work('提交教案', 36, 30, '教案')]],
  },
  {
    ...TRAINER,
    name: '暑期讲师集训',
    isOther: true,
    published: 90,
    ends: -20,
    rewards: [30000, 80, 0, 0],
    stages: [[read('阅读集训安排', 'guide', { isLearned: true }), exam('集训结业考试', 'ethics')]],
  },
  {
    ...HEAD,
    name: '新学期招生冲刺',
    published: 15,
    ends: 2,
    rewards: [200000, 300, 0, 100],
    stages: [
      [work('签约新学员', 201, 20000, '新签订单'), work('新签金额', 3680000, 5000000, '订单金额', EventUnit.MONEY)],
      [read('总结招生经验', 'guide')],
    ],
  },
  {
    person: 2,
    orgId: 't2-o',
    role: '教务',
    name: '艺术节筹备',
    publisher: 25,
    published: 1,
    ends: 14,
    rewards: [20000, 50, 20, 0],
    stages: [[work('落实节目', 4, 10, '节目单')]],
  },
  {
    person: 2,
    role: '行政主管',
    name: '消防安全责任人培训',
    published: 6,
    ends: 30,
    rewards: [10000, 40, 10, 10],
    certificates: ['消防安全证书'],
    stages: [[exam('消防安全小测', 'safety')]],
  },
  {
    person: 5,
    orgId: 't1-o-2',
    role: '数学老师',
    level: '1级',
    publisher: 3,
    name: '新教师成长计划',
    published: 9,
    ends: 45,
    rewards: [60000, 150, 60, 20],
    certificates: ['新教师上岗证'],
    stages: [[read('学习《教师手册》', 'handbook'), work('听课', 2, 8, '听课记录', EventUnit.CLASS)], [exam('教师职业规范考试', 'ethics')]],
  },
];

type Duty = Pick<TaskPlan, 'name' | 'rewards' | 'stages'>;

const teaching: Duty = {
  name: '本月公开课',
  rewards: [30000, 60, 20, 10],
  stages: [[work('听同事的课', 1, 4, '听课记录', EventUnit.CLASS), read('学习《教师手册》', 'handbook')]],
};
const advising: Duty = {
  name: '本月签约目标',
  rewards: [50000, 80, 0, 20],
  stages: [[work('邀约家长到访', 6, 20, '到访记录'), work('签约新学员', 2, 8, '新签订单')]],
};
const receiving: Duty = {
  name: '前台接待培训',
  rewards: [10000, 40, 10, 0],
  stages: [[exam('消防安全小测', 'safety')], [work('接待来访家长', 12, 40, '接待记录')]],
};

/** What the staff of both campuses have to do this month. */
const ofStaff: [orgId: string, role: string, duty: Duty, people: number[]][] = [
  ['t1-o-2', '数学老师', teaching, [4, 6]],
  ['t1-o-2', '英语老师', teaching, [7, 8]],
  ['t1-o-2', '物理老师', teaching, [9]],
  ['t1-o-2', '课程顾问', advising, [11, 12, 13]],
  ['t1-o-2', '前台', receiving, [14, 15]],
  ['t1-o-3', '语文老师', teaching, [17, 18]],
  ['t1-o-3', '化学老师', teaching, [19]],
  ['t1-o-3', '课程顾问', advising, [20, 21]],
  ['t1-o-3', '前台', receiving, [22]],
];

const monthly = ofStaff.flatMap(([orgId, role, duty, people]) =>
  people.map((person): TaskPlan => {
    // Only titles of teachers and advisers have a level. It starts at 1, so the truth test below
    // drops nothing but `undefined`, as for the reception.
    const level = levelOf(role, userIdOf(person));
    return {
      ...{ ...duty, person, orgId, role, level: level ? `${level}级` : undefined },
      ...{ publisher: orgId === 't1-o-2' ? 3 : 16, published: 4, ends: 26 },
    };
  }),
);

const topics = ['家长满意度提升', '教学质量巡查', '公开课评审', '校区安全检查', '教师面谈', '课程体系梳理', '优秀学员表彰', '月度经营分析'];
const months = ['一月', '二月', '三月'];

/** The everyday ones of a headmistress: done, under way and missed. */
const everyday = topics.flatMap((topic, at) =>
  months.map((month, nth): TaskPlan => {
    // Runs from 0 to 23 across all topics, and the state repeats every four tasks: 0 is under way,
    // 1 and 2 are done, 3 is missed.
    const number = at * months.length + nth;
    const state = number % 4;
    const isDone = state === 1 || state === 2;
    const target = 10 + at;
    // Number 7 has state 3 and target 12: it ended 9 days ago with 21 % 12 = 9 pieces done. The
    // remainder keeps unfinished work below its target. Number 5 is done, published 50 days ago
    // and completed 16 days ago; the gap is 34 days for each done task, so none is completed
    // before it is published.
    return {
      ...HEAD,
      name: `${month}${topic}`,
      orgId: at % 2 ? 't1-o-2' : undefined,
      isOther: number % 3 === 0,
      published: 30 + number * 4,
      ends: state === 3 ? -(2 + number) : 10 + number,
      completed: isDone ? (number - 1) * 4 : undefined,
      rewards: [(number + 1) * 1250, 10 + number, number % 5, number % 3],
      stages: [[work(topic, isDone ? target : (number * 3) % target, target, '工作记录')]],
    };
  }),
);

/**
 * New plans belong at the end if existing ids are to stay: the 8 special tasks are `task-1` to
 * `task-8`, and the everyday ones start at `task-9`.
 */
export const taskPlans = [...special, ...everyday, ...monthly];

export const typeOf = ({ isOther }: TaskPlan): GrowTask['kind'] => (isOther ? TaskType.OTHER : TaskType.GROWTYPE);
