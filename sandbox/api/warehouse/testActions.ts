import type { TestAction } from '../../testActions';

export const warehouseActions: TestAction[] = [];
