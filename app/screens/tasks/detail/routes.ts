import type { AreaRoutes } from '../../../navigation/routeTypes';
import { brandHeader } from '../../../navigation/stackOptions';

export const routes: AreaRoutes = {
  MainStack: {
    TaskDetailsScreen: { load: () => require('./TaskDetailsScreen').TaskDetailsScreen, header: brandHeader('任务详情', '#2C6CFE') },
    TaskStudyChooseFileScreen: { load: () => require('./TaskStudyChooseFileScreen').TaskStudyChooseFileScreen },
  },
  WorkBenchStack: {
    WorkEventDetailsScreen: { load: () => require('./WorkEventDetailsScreen').WorkEventDetailsScreen, header: { headerShown: false } },
  },
};
