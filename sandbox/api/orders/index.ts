import type { Endpoints } from '../endpoint';

export const orders: Endpoints[] = [];
