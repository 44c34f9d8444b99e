import type { School } from '../school';
import type { DatedNotice } from './approvals';

export const noticesOfCalls = (_school: School): DatedNotice[] => [];
