import type { School } from '../school';
import type { DatedNotice } from './approvals';

export const noticesOfLessons = (_school: School): DatedNotice[] => [];
