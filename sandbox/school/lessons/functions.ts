import type { FunctionGroup } from '../functions';

export const lessonsFunctions: FunctionGroup = { name: '上课', functions: [] };
