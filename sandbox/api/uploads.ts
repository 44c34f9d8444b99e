import type { Endpoints } from './endpoint';

export const uploads: Endpoints = {};
