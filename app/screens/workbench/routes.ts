import { routes as home } from './home/routes';
import { routes as notices } from './notices/routes';
import { routes as reports } from './reports/routes';

export const routes = [home, notices, reports];
