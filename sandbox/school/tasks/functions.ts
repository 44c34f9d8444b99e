import type { FunctionGroup } from '../functions';

export const tasksFunctions: FunctionGroup = { name: '任务', functions: [] };
