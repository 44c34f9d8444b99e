import type { AreaRoutes } from '../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MineStack: {
    MineHomeScreen: { load: () => require('./MineHomeScreen').MineHomeScreen, header: { headerShown: false } },
  },
};
