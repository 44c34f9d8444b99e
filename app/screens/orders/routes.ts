import { routes as confirmation } from './confirmation/routes';
import { routes as products } from './products/routes';
import { routes as students } from './students/routes';

export const routes = [confirmation, products, students];
