import { punching } from './punching';
import { statistics } from './statistics';

export const attendance = [punching, statistics];
