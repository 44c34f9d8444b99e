import type { AreaRoutes } from '../../../navigation/routeTypes';
import { brandHeader } from '../../../navigation/stackOptions';

export const routes: AreaRoutes = {
  WorkBenchStack: {
    PeriodCardTopTab: { load: () => require('./all/PeriodCardTopTab').PeriodCardTopTab, header: { title: '学员课时卡' } },
    PeriodCardCommonTagsScreen: {
      load: () => require('./all/PeriodCardCommonTagsScreen').PeriodCardCommonTagsScreen,
      header: { title: '筛选' },
    },
  },
  MainStack: {
    PeriodCardDetailScreen: {
      load: () => require('./detail/PeriodCardDetailScreen').PeriodCardDetailScreen,
      header: brandHeader('课时卡详情'),
    },
    MyStuPeriodListScreen: { load: () => require('./student/MyStuPeriodListScreen').MyStuPeriodListScreen, header: { title: null } },
    PeriodCardLibraryDetailScreen: {
      load: () => require('./detail/PeriodCardLibraryDetailScreen').PeriodCardLibraryDetailScreen,
      header: { title: '库存课时详情' },
    },
  },
};
