import type { Endpoints } from '../endpoint';

export const tasks: Endpoints[] = [];
