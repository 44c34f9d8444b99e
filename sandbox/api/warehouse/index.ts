import { slips } from './slips';
import { stock } from './stock';

export const warehouse = [slips, stock];
