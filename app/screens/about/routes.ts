import type { AreaRoutes } from '../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MineStack: {
    HistoryVersionScreen: { load: () => require('./HistoryVersionScreen').HistoryVersionScreen, header: { title: '历史版本' } },
  },
};
