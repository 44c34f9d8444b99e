import type { AreaRoutes } from '../../navigation/routeTypes';
import { routes as details } from './details/routes';
import { routes as management } from './management/routes';
import { routes as records } from './records/routes';

export const routes: AreaRoutes[] = [details, management, records];
