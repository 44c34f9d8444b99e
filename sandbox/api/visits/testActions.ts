import type { TestAction } from '../../testActions';

export const visitsActions: TestAction[] = [];
