import type { School } from '../school';
import type { DatedNotice } from './approvals';

export const noticesOfOrders = (_school: School): DatedNotice[] => [];
