import type { TestAction } from '../../testActions';

export const personnelActions: TestAction[] = [];
