export { FieldLabel } from './FieldLabel';
export { FieldError, FieldRow } from './FieldRow';
