import type { AreaRoutes } from './navigation/routeTypes';
import { routes as account } from './screens/account/routes';
import { routes as approvals } from './screens/approvals/routes';
import { routes as attendance } from './screens/attendance/routes';
import { routes as calls } from './screens/calls/routes';
import { routes as cloudDisk } from './screens/cloud-disk/routes';
import { routes as contacts } from './screens/contacts/routes';
import { routes as lessons } from './screens/lessons/routes';
import { routes as messenger } from './screens/messenger/routes';
import { routes as orders } from './screens/orders/routes';
import { routes as parents } from './screens/parents/routes';
import { routes as personnel } from './screens/personnel/routes';
import { routes as shared } from './screens/shared/routes';
import { routes as students } from './screens/students/routes';
import { routes as tasks } from './screens/tasks/routes';
import { routes as timetables } from './screens/timetables/routes';
import { routes as visits } from './screens/visits/routes';
import { routes as warehouse } from './screens/warehouse/routes';
import { routes as workbench } from './screens/workbench/routes';

/** The routes of all businesses. */
export const routes: AreaRoutes[] = [
  ...account,
  ...messenger,
  ...contacts,
  ...workbench,
  ...approvals,
  ...cloudDisk,
  ...parents,
  ...students,
  ...orders,
  ...timetables,
  ...lessons,
  ...visits,
  ...calls,
  ...attendance,
  ...personnel,
  ...tasks,
  ...warehouse,
  shared,
];
