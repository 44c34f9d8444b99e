import type { TestAction } from '../../testActions';

export const attendanceActions: TestAction[] = [];
