import type { AreaRoutes } from '../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    CommonTagsScreen: { load: () => require('./tags/CommonTagsScreen').CommonTagsScreen, header: { title: '标签' } },
  },
};
