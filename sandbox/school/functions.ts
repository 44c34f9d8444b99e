import type { School } from '.';
import { approvalFunctions } from './approvals/functions';
import { attendanceFunctions } from './attendance/functions';
import { callsFunctions } from './calls/functions';
import { lessonsFunctions } from './lessons/functions';
import { campusOf, titlesOf } from './membership';
import { ordersFunctions } from './orders/functions';
import type { Organisation } from './organisations';
import { customerFunctions } from './parents/functions';
import { personnelFunctions } from './personnel/functions';
import { studentFunctions } from './students/functions';
import { tasksFunctions } from './tasks/functions';
import { timetablesFunctions } from './timetables/functions';
import { visitsFunctions } from './visits/functions';
import { warehouseFunctions } from './warehouse/functions';
import { reportFunctions } from './workbench/reports';

/** A person's post in one of their organisations. */
export interface Post {
  userId: string;
  org: Organisation;
  /** Has begun to work there. */
  isAtWork: boolean;
  /** Somebody may have none. */
  titles: string[];
  isAdmin: boolean;
}

/** One of the groups on the workbench, with the functions that an area has brought. */
export interface FunctionGroup {
  name: string;
  functions: {
    /** The app opens a screen by this id. The picture has the same name. */
    id: string;
    name: string;
    /** Without it everybody holds the function. */
    isGranted?: (post: Post) => boolean;
  }[];
}

const areas: FunctionGroup[] = [
  customerFunctions,
  studentFunctions,
  ordersFunctions,
  timetablesFunctions,
  lessonsFunctions,
  visitsFunctions,
  callsFunctions,
  attendanceFunctions,
  personnelFunctions,
  tasksFunctions,
  warehouseFunctions,
  approvalFunctions,
  reportFunctions,
].filter(({ functions }) => functions.length);

/** An institution that is new to the app: only its administrators hold functions. */
const NEW_INSTITUTION = 't3';

export function postOf(school: School, userId: string, org: Organisation): Post {
  const positions = school.positions.filter((position) => {
    if (position.userId !== userId || !position.onJob) return false;
    const campus = campusOf(school, position.orgId);
    return campus === org || (campus.tenantId === org.tenantId && !campus.parentId);
  });
  return { userId, org, isAtWork: positions.length > 0, titles: titlesOf(positions), isAdmin: positions.some(({ isAdmin }) => isAdmin) };
}

/** People who have not begun to work have no functions. */
export function functionsOf(post: Post): FunctionGroup[] {
  if (!post.isAtWork || (post.org.tenantId === NEW_INSTITUTION && !post.isAdmin)) return [];
  return areas.map(({ name, functions }) => ({ name, functions: functions.filter(({ isGranted }) => !isGranted || isGranted(post)) }));
}
