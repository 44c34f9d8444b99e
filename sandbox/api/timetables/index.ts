import type { Endpoints } from '../endpoint';

export const timetables: Endpoints[] = [];
