import { backlog } from './backlog';
import { departments } from './departments';
import { staff } from './staff';

export const personnel = [backlog, departments, staff];
