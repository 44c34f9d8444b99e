import type { FunctionGroup } from '../functions';

export const personnelFunctions: FunctionGroup = { name: '人事', functions: [] };
