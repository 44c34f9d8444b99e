import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MineStack: {
    AboutAppScreen: { load: () => require('./AboutAppScreen').AboutAppScreen, header: { title: '关于塔弗罗·云' } },
    HistoryVersionScreen: { load: () => require('./HistoryVersionScreen').HistoryVersionScreen, header: { title: '历史版本' } },
    HistoryVersionDetailsScreen: {
      load: () => require('./HistoryVersionDetailsScreen').HistoryVersionDetailsScreen,
      header: { title: '历史版本' },
    },
  },
};
