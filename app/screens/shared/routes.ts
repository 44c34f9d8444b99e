import type { AreaRoutes } from '../../navigation/routeTypes';

declare module '../../services/RouteNames' {
  interface Screens {
    ImageDetailScreen: import('./ImageDetailScreen').ImageDetailScreen;
  }
}

export const routes: AreaRoutes = {
  MainStack: {
    ImageDetailScreen: { load: () => require('./ImageDetailScreen').ImageDetailScreen, header: { title: '图片详情' } },
  },
};
