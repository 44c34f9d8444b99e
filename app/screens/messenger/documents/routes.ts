import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  ChatStack: {
    DocViewerScreen: { load: () => require('./DocViewerScreen').DocViewerScreen, header: { title: '文件' } },
  },
};
