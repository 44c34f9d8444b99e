import type { Endpoints } from '../endpoint';

export const attendance: Endpoints[] = [];
