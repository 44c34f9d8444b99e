import { reports } from './reports';
import { workbench as own } from './workbench';
import { workNotices } from './workNotices';

export const workbench = [reports, own, workNotices];
