import { routes as leads } from './leads/routes';
import { routes as library } from './library/routes';
import { routes as own } from './own/routes';
import { routes as records } from './records/routes';

export const routes = [leads, library, own, records];
