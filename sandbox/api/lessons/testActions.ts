import type { TestAction } from '../../testActions';

export const lessonsActions: TestAction[] = [];
