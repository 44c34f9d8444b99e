import { keptId } from './keptId';

export const readUniqueId = () => keptId(localStorage);
