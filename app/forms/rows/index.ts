export { FieldLabel } from '../../ui/rows/FieldParts';
export { FieldRow } from './FieldRow';
export { PickRow, rowInField } from './PickRow';
export { TextEntry, toText, type TextEntryProps } from './TextEntry';
