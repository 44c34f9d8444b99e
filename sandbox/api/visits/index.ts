import type { Endpoints } from '../endpoint';

export const visits: Endpoints[] = [];
