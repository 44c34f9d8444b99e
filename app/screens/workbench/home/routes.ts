import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  WorkBenchStack: {
    WorkbenchScreen: { load: () => require('./WorkbenchScreen').WorkbenchScreen, header: { headerShown: false } },
    WorkbenchSearchScreen: { load: () => require('./WorkbenchSearchScreen').WorkbenchSearchScreen, header: { headerShown: false } },
  },
};
