import type { School } from '../school';
import type { DatedNotice } from './approvals';

export const noticesOfVisits = (_school: School): DatedNotice[] => [];
