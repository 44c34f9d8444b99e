import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  WorkBenchStack: {
    ReportFormDetailScreen: { load: () => require('./ReportFormDetailScreen').ReportFormDetailScreen },
    ReportSortScreen: { load: () => require('./ReportSortScreen').ReportSortScreen },
  },
};
