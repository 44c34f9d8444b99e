import { routes as confirmation } from './confirmation/routes';
import { routes as instruction } from './instruction/routes';
import { routes as myOrders } from './my-orders/routes';
import { routes as orderDetails } from './order-details/routes';
import { routes as periodCards } from './period-cards/routes';
import { routes as products } from './products/routes';
import { routes as recommendations } from './recommendations/routes';
import { routes as refunds } from './refunds/routes';
import { routes as students } from './students/routes';
import { routes as transfers } from './transfers/routes';

export const routes = [
  confirmation,
  instruction,
  myOrders,
  orderDetails,
  periodCards,
  products,
  recommendations,
  refunds,
  students,
  transfers,
];
