import { routes as detail } from './detail/routes';
import { routes as exams } from './exams/routes';
import { routes as growth } from './growth/routes';
import { routes as income } from './income/routes';
import { routes as list } from './list/routes';

export const routes = [detail, exams, growth, income, list];
