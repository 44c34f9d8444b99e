import type { School } from '../school';
import type { DatedNotice } from './approvals';

export const noticesOfWarehouse = (_school: School): DatedNotice[] => [];
