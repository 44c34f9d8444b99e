import { MyTimetableRuleApi, type Repetition, type SlotRuleRequest, TimetableRuleApi } from './api';

/** Whose timetable a screen is about: the route parameter `type`. */
export enum TimetableType {
  own = 0,
  chosen = 1,
}

/** What the screens of a slot are opened with. */
export interface SlotParams {
  type: TimetableType;
  date: string;
  startTime: string;
  endTime: string;
  /** Missing for the user's own timetable. */
  teacherId?: string;
}

/** Changes the rules of the user's own timetable or of a chosen teacher's. */
interface RuleBook {
  set: (request: SlotRuleRequest) => Promise<unknown>;
  remove: (id: string) => Promise<unknown>;
  repeat: (repetition: Repetition) => Promise<unknown>;
  wouldSkip: (id: string, startDate: Date, endDate: Date) => Promise<boolean | null>;
  removeBetween: (id: string, startDate: Date, endDate: Date) => Promise<unknown>;
}

const ownBook: RuleBook = {
  set: MyTimetableRuleApi.setSchedule,
  remove: MyTimetableRuleApi.delSchedule,
  repeat: MyTimetableRuleApi.batchSetSchedule,
  wouldSkip: MyTimetableRuleApi.batchDelScheduleSkip,
  removeBetween: MyTimetableRuleApi.batchDelSchedule,
};

const bookOf = (teacherId: string): RuleBook => ({
  set: (request) => TimetableRuleApi.setScheduleRule({ ...request, teacherId }),
  remove: TimetableRuleApi.delScheduleRule,
  repeat: ({ id, weekTotal, weekStatus }) => TimetableRuleApi.batchSetScheduleRule(id, teacherId, weekTotal, weekStatus),
  wouldSkip: TimetableRuleApi.batchDelSkip,
  removeBetween: TimetableRuleApi.batchDel,
});

export const ruleBook = ({ type, teacherId }: Partial<Pick<SlotParams, 'type' | 'teacherId'>>) =>
  type === TimetableType.own ? ownBook : bookOf(teacherId!);
