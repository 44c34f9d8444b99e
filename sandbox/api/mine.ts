import type { Endpoints } from './endpoint';

export const mine: Endpoints = {};
