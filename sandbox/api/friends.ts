import type { Endpoints } from './endpoint';

export const friends: Endpoints = {};
