import { contacts as own } from './contacts';
import { friends } from './friends';
import { staff } from './staff';
import { tenants } from './tenants';

export const contacts = [own, friends, staff, tenants];
