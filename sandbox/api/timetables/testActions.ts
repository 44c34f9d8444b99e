import type { TestAction } from '../../testActions';

export const timetablesActions: TestAction[] = [];
