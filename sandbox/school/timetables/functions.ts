import type { FunctionGroup } from '../functions';

export const timetablesFunctions: FunctionGroup = { name: '课表', functions: [] };
