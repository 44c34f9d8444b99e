import { attendanceActions } from './api/attendance/testActions';
import { callsActions } from './api/calls/testActions';
import { lessonsActions } from './api/lessons/testActions';
import { ordersActions } from './api/orders/testActions';
import { personnelActions } from './api/personnel/testActions';
import { tasksActions } from './api/tasks/testActions';
import { timetablesActions } from './api/timetables/testActions';
import { visitsActions } from './api/visits/testActions';
import type { World } from './world';

/** Something that happens outside the app, started from the test page: a parent pays, a price changes. */
export interface TestAction {
  /** Unique among all actions. */
  name: string;
  title: string;
  fields: {
    name: string;
    label: string;
    value?: string;
    /** The choices of a list, asked for each time that the page is opened. */
    options?: (world: World) => { label: string; value: string }[];
  }[];
  button: string;
  /** Returns a text for the tester. An error is shown as well. */
  run: (world: World, values: Record<string, string>) => string | void | Promise<string | void>;
}

export const testActions: TestAction[] = [
  ...ordersActions,
  ...timetablesActions,
  ...lessonsActions,
  ...visitsActions,
  ...callsActions,
  ...attendanceActions,
  ...personnelActions,
  ...tasksActions,
];
