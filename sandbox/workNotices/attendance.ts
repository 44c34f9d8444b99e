import type { School } from '../school';
import type { DatedNotice } from './approvals';

export const noticesOfAttendance = (_school: School): DatedNotice[] => [];
