import type { TestAction } from '../../testActions';

export const callsActions: TestAction[] = [];
