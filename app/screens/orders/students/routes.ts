import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  WorkBenchStack: {
    AddOrderTopTab: { load: () => require('./AddOrderTopTab').AddOrderTopTab, header: { title: '选择学员' } },
  },
  MainStack: {
    CompleteInfoScreen: { load: () => require('./CompleteInfoScreen').CompleteInfoScreen, header: { title: '确认学员信息' } },
  },
};
