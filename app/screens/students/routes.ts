import { routes as detail } from './detail/routes';
import { routes as editing } from './editing/routes';
import { routes as history } from './history/routes';
import { routes as library } from './library/routes';
import { routes as maintenance } from './maintenance/routes';
import { routes as orders } from './orders/routes';
import { routes as own } from './own/routes';
import { routes as scores } from './scores/routes';
import { routes as statistics } from './statistics/routes';

export const routes = [detail, editing, history, library, maintenance, orders, own, scores, statistics];
