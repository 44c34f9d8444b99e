/*
 * Declares the function group for tasks, with `MyTask` in it.
 */
import type { FunctionGroup } from '../functions';

export const tasksFunctions: FunctionGroup = { name: '任务', functions: [{ id: 'MyTask', name: '我的任务' }] };
