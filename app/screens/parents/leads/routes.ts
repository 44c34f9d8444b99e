import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  WorkBenchStack: {
    InfoInputScreen: { load: () => require('./entry/InfoInputScreen').InfoInputScreen, header: { title: '信息录入' } },
    QRCodeInputScreen: { load: () => require('./selfEntry/QRCodeInputScreen').QRCodeInputScreen, header: { title: '二维码录入' } },
    QRCodeScreen: { load: () => require('./selfEntry/QRCodeScreen').QRCodeScreen, header: { headerShown: false } },
    ParentTagScreen: { load: () => require('./tags/ParentTagScreen').ParentTagScreen, header: { title: '标签' } },
  },
  MainStack: {
    CommonTagsScreen: { load: () => require('./tags/CommonTagsScreen').CommonTagsScreen, header: { title: '标签' } },
    AddTagsScreen: { load: () => require('./tags/AddTagsScreen').AddTagsScreen, header: { title: '备注标签' } },
  },
};
