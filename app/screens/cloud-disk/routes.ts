import type { AreaRoutes } from '../../navigation/routeTypes';

export const routes: AreaRoutes = {
  CloudDiskStack: {
    CloudDiskMainScreen: { load: () => require('./CloudDiskMainScreen').CloudDiskMainScreen, header: { title: '云盘' } },
  },
};
