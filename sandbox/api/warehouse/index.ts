import type { Endpoints } from '../endpoint';

export const warehouse: Endpoints[] = [];
