import type { AreaRoutes } from '../../navigation/routeTypes';

export const routes: AreaRoutes = {
  AccountStack: {
    CodeLoginScreen: { load: () => require('./CodeLoginScreen').CodeLoginScreen },
  },
};
