import { myVisits } from './myVisits';
import { reception } from './reception';

export const visits = [reception, myVisits];
