import type { FunctionGroup } from '../functions';

export const warehouseFunctions: FunctionGroup = { name: '仓库', functions: [] };
