import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    GrowthPathScreen: { load: () => require('./GrowthPathScreen').GrowthPathScreen, header: { title: '成长路径' } },
    MyHonourScreen: { load: () => require('./MyHonourScreen').MyHonourScreen, header: { headerShown: false } },
  },
  WorkBenchStack: {
    GradeCertificateDetailsScreen: {
      load: () => require('./GradeCertificateDetailsScreen').GradeCertificateDetailsScreen,
      header: ({ route }) => ({ title: route.params!.name ?? '' }),
    },
  },
};
