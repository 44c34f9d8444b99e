import type { Endpoints } from '../endpoint';
import { groups } from './groups';
import { inquiry } from './inquiry';
import { rules } from './rules';
import { scheduling } from './scheduling';

export const timetables: Endpoints[] = [rules, groups, scheduling, inquiry];
