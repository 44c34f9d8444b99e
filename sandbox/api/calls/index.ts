import { contents } from './contents';
import { management } from './management';
import { records } from './records';
import { seats } from './seats';

export const calls = [contents, management, records, seats];
