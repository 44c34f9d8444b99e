import type { FunctionGroup } from '../functions';

export const ordersFunctions: FunctionGroup = { name: '订单', functions: [] };
