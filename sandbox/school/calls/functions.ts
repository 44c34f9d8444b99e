import type { FunctionGroup } from '../functions';

export const callsFunctions: FunctionGroup = { name: '通话', functions: [] };
