export { DynamicForm as default } from './DynamicForm';
export { FormPage } from './FormPage';
export { required, Rules } from './rules';
export * from './controls';
export { default as SwitchButton } from './controls/Switch';
export { VkRatingView } from './controls/VkRating';
