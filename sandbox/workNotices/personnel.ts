import type { School } from '../school';
import type { DatedNotice } from './approvals';

export const noticesOfPersonnel = (_school: School): DatedNotice[] => [];
