import { infoLibrary } from './infoLibrary';
import { leadEntry } from './leadEntry';
import { parentRecords } from './parentRecords';
import { parents as own } from './parents';

export const parents = [infoLibrary, leadEntry, parentRecords, own];
