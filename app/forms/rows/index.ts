export { FieldLabel } from './FieldLabel';
export { FieldRow } from './FieldRow';
export { PickRow, rowInField } from './PickRow';
export { TextEntry, toText, type TextEntryProps } from './TextEntry';
