import { groups } from './groups';

export const messenger = [groups];
