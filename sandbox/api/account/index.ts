import { about } from './about';
import { account as login } from './login';
import { mine } from './mine';

export const account = [about, login, mine];
