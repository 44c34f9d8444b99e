import type { AreaRoutes, RouteEntry } from '../../navigation/routeTypes';

declare module '../../services/RouteNames' {
  interface Screens {
    CloudDiskListScreen: { params: import('./openSpace').SpaceParams };
    CloudDiskCollectionScreen: { params: import('./openSpace').SpaceParams };
    CloudDiskFilterScreen: import('./spaces/CloudDiskFilterScreen').CloudDiskFilterScreen;
    CloudDiskPreviewScreen: import('./preview/CloudDiskPreviewScreen').CloudDiskPreviewScreen;
    CloudDiskMoveFilesScreen: import('./moving/CloudDiskMoveFilesScreen').CloudDiskMoveFilesScreen;
    CloudDiskToSharedScreen: import('./sharing/CloudDiskToSharedScreen').CloudDiskToSharedScreen;
  }
}

const spaceList: RouteEntry = { load: () => require('./spaces/CloudDiskSpaceList').CloudDiskSpaceList };

export const routes: AreaRoutes[] = [
  {
    MainStack: {
      CloudDiskListScreen: spaceList,
      CloudDiskFilterScreen: { load: () => require('./spaces/CloudDiskFilterScreen').CloudDiskFilterScreen, header: { title: '筛选' } },
      CloudDiskPreviewScreen: { load: () => require('./preview/CloudDiskPreviewScreen').CloudDiskPreviewScreen },
    },
    CloudDiskStack: {
      CloudDiskMainScreen: { load: () => require('./home/CloudDiskMainScreen').CloudDiskMainScreen, header: { title: '云盘' } },
      CloudDiskCollectionScreen: spaceList,
      CloudDiskSearchScreen: { load: () => require('./spaces/CloudDiskSearchScreen').CloudDiskSearchScreen, header: { title: '搜索' } },
      CloudDiskMoveFilesScreen: {
        load: () => require('./moving/CloudDiskMoveFilesScreen').CloudDiskMoveFilesScreen,
        header: { title: '文件夹' },
      },
      CloudDiskToSharedScreen: {
        load: () => require('./sharing/CloudDiskToSharedScreen').CloudDiskToSharedScreen,
        header: { title: '共享' },
      },
    },
  },
];
