import type { Endpoints } from '../endpoint';

export const personnel: Endpoints[] = [];
