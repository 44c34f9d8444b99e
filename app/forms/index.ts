export { DynamicForm as default } from './DynamicForm';
export * from './controls';
export { Rules } from './rules';
