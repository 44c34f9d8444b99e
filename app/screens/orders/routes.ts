import { routes as myOrders } from './my-orders/routes';
import { routes as orderDetails } from './order-details/routes';
import { routes as periodCards } from './period-cards/routes';
import { routes as refunds } from './refunds/routes';
import { routes as transfers } from './transfers/routes';

export const routes = [myOrders, orderDetails, periodCards, refunds, transfers];
