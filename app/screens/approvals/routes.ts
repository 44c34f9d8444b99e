import { routes as forms } from './forms/routes';
import { routes as lists } from './lists/routes';

export const routes = [forms, lists];
