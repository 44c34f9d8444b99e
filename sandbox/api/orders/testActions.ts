import type { TestAction } from '../../testActions';

export const ordersActions: TestAction[] = [];
