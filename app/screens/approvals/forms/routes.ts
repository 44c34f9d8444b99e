import type { AreaRoutes } from '../../../navigation/routeTypes';
import { titled } from '../../../navigation/stackOptions';

export const routes: AreaRoutes = {
  MainStack: {
    FormDetailScreen: { load: () => require('./FormDetailScreen').FormDetailScreen, header: titled('') },
    LocalFormDetailScreen: { load: () => require('./LocalFormDetailScreen').LocalFormDetailScreen, header: titled('') },
    FormScreen: { load: () => require('./FormScreen').FormScreen, header: { title: '动态表单' } },
  },
  ChatStack: {
    PreviewFormDetailScreen: {
      load: () => require('./PreviewFormDetailScreen').PreviewFormDetailScreen,
      header: titled('自定义表单预览'),
    },
  },
};
