import type { FunctionGroup } from '../functions';

export const attendanceFunctions: FunctionGroup = { name: '考勤', functions: [] };
