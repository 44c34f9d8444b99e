import type { Endpoints } from './endpoint';

export const groups: Endpoints = {};
