import type { AreaRoutes } from '../../navigation/routeTypes';

export const routes: AreaRoutes[] = [];
