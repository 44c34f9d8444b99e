import type { Endpoints } from '../endpoint';

export const lessons: Endpoints[] = [];
