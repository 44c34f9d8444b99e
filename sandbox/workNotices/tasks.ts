import type { School } from '../school';
import type { DatedNotice } from './approvals';

export const noticesOfTasks = (_school: School): DatedNotice[] => [];
