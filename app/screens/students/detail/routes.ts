import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    StuDetailScreen: {
      load: () => require('./StuDetailScreen').StuDetailScreen,
      header: ({ route }) => ({ title: route.params?.title || '学员详情' }),
    },
    HelpStuGroupDetailScreen: {
      load: () => require('./HelpStuGroupDetailScreen').HelpStuGroupDetailScreen,
      header: { title: '助学团成员' },
    },
  },
};
