import { startNewest } from './native/startNewest';

startNewest(() => require('./launch'));
