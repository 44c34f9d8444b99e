export { formatAmount, formatDate, formatTime } from './formatters';
export { placeOf } from './placeOf';
export { isFilled, storedValues, type StoredItem } from './storedValues';
