import type { Endpoints } from './endpoint';

export const contacts: Endpoints = {};
