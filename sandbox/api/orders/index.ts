import { catalogue } from './catalogue';
import { myOrders } from './myOrders';
import { ordering } from './ordering';
import { periodCards } from './periodCards';
import { recommendations } from './recommendations';
import { refunds } from './refunds';
import { transfers } from './transfers';

export const orders = [catalogue, myOrders, ordering, periodCards, recommendations, refunds, transfers];
