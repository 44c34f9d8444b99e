import type { FunctionGroup } from '../functions';

export const visitsFunctions: FunctionGroup = { name: '到访', functions: [] };
