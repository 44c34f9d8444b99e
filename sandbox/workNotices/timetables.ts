import type { School } from '../school';
import type { DatedNotice } from './approvals';

export const noticesOfTimetables = (_school: School): DatedNotice[] => [];
