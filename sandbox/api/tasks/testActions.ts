import type { TestAction } from '../../testActions';

export const tasksActions: TestAction[] = [];
