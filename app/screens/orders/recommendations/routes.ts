import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    RecommendFormListScreen: { load: () => require('./RecommendFormListScreen').RecommendFormListScreen, header: { title: '推荐单' } },
  },
};
