import type { FilledValue, PlannedTask } from '../../../app/services/approvals/FormApi';
import { type Person, userIdOf } from '../people';

/** What was filled in, by the id of the field: as a record stores it, or as the phone's controls hold it. */
type Values = Map<string, any>;

interface ProcessStep {
  taskType: 'one' | 'and' | 'or' | 'copy';
  /** Places in the list of people, or the field in which they are chosen. */
  persons: number[] | string;
  /** Only with these values. */
  when?: (values: Values) => boolean;
  /** Everybody who decides has to write an opinion. */
  needsOpinion?: boolean;
  /** The person who starts the process may add people who get a copy. */
  choosesCopies?: boolean;
}

/** Who decides on a form, one step after the other. */
export interface Process {
  /** Fields whose values choose the steps. */
  conditions?: string[];
  steps: ProcessStep[];
}

type Task = PlannedTask & { approveOpinion: boolean };

const step = (taskType: ProcessStep['taskType'], persons: ProcessStep['persons'], rest?: Partial<ProcessStep>): ProcessStep => ({
  taskType,
  persons,
  ...rest,
});

const textOf = (value: any): string => String(Array.isArray(value) ? (value[0] ?? '') : (value?.money ?? value ?? ''));
const numberIn = (values: Values, id: string) => Number(textOf(values.get(id)));

const LARGE_EXPENSE = 1000;
const LARGE_REFUND = 500_000;
const LONG_LEAVE = { hours: 8, days: 1 };

/** Whether a leave is longer than a day. It may be given in hours or in days. */
function isLongLeave(values: Values) {
  const { duration = 0, durationUnit } = values.get('leave') ?? {};
  return duration > (durationUnit === 1 ? LONG_LEAVE.days : LONG_LEAVE.hours);
}

/** By the id of the template. A template without a process is a record that nobody decides on. */
export const processes: Record<string, Process> = {
  'form-leave': {
    conditions: ['leave'],
    steps: [step('one', [3]), step('one', [1], { when: isLongLeave }), step('copy', [2, 14])],
  },
  'form-adjustment': { steps: [step('or', [1, 3])] },
  'form-entry': { steps: [step('one', [1])] },
  'form-resignation': { steps: [step('and', [3, 2], { needsOpinion: true })] },
  'form-travel': { steps: [step('one', [2]), step('copy', [23], { choosesCopies: true })] },
  'form-recommendation': { steps: [step('one', [10])] },
  'form-refund': {
    conditions: ['refund'],
    steps: [step('one', [10]), step('or', [1, 2], { when: (values) => values.get('refund')?.refundAmount >= LARGE_REFUND })],
  },
  'form-card-refund': { steps: [step('one', [10])] },
  'form-student-leave': { steps: [step('one', [5]), step('copy', [1])] },
  'form-lecture': { steps: [step('one', [3])] },
  'form-expense': {
    conditions: ['amount'],
    steps: [
      step('one', [3]),
      step('one', [1], { when: (values) => numberIn(values, 'amount') > LARGE_EXPENSE }),
      step('copy', [23], { choosesCopies: true }),
    ],
  },
  'form-purchase': {
    conditions: ['total'],
    steps: [step('one', [2]), step('one', [1], { when: (values) => numberIn(values, 'total') > LARGE_EXPENSE })],
  },
  'form-activity': {
    conditions: ['kind'],
    steps: [
      step('and', [3, 2], { needsOpinion: true }),
      step('one', [1], { when: (values) => textOf(values.get('kind')) === '校外' }),
      step('copy', [14], { choosesCopies: true }),
    ],
  },
  'form-everything': { steps: [step('one', [1])] },
  'form-handover': { steps: [step('one', 'successor'), step('copy', [2])] },
  'form-consultation': { steps: [] },
};

/** The fields that name the persons of a process. */
export const personFieldsOf = ({ steps }: Process) => steps.flatMap(({ persons }) => (typeof persons === 'string' ? [persons] : []));

/** The process that values start: steps that these don't ask for are left out, and so are those without anybody. */
export function tasksOf({ steps }: Process, formValue: FilledValue[], people: Person[]): Task[] {
  const values: Values = new Map(formValue.map(({ id, value }) => [id, value]));
  const idsOf = ({ persons }: ProcessStep): string[] =>
    typeof persons === 'string' ? (values.get(persons) || []).map(({ userId }: Person) => userId) : persons.map(userIdOf);
  return steps
    .filter(({ when }) => !when || when(values))
    .map((planned) => ({
      taskType: planned.taskType,
      approveOpinion: !!planned.needsOpinion,
      chooseCopyer: !!planned.choosesCopies,
      candidateList: people.filter(({ userId }) => idsOf(planned).includes(userId)).map(({ userId, name }) => ({ userId, userName: name })),
    }))
    .filter(({ candidateList, chooseCopyer }) => candidateList.length || chooseCopyer);
}
