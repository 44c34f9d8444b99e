import { cloudDisk as own } from './cloudDisk';

export const cloudDisk = [own];
