import type { AreaRoutes } from '../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    ImageDetailScreen: { load: () => require('./ImageDetailScreen').ImageDetailScreen, header: { title: '图片详情' } },
  },
};
