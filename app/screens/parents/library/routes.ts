import type { AreaRoutes, RouteEntry } from '../../../navigation/routeTypes';
import { brandHeader } from '../../../navigation/stackOptions';
import { tabBar } from '../../../navigation/tabBar';
import { LeaveButton } from './LeaveButton';

const library: RouteEntry['load'] = () => require('./InfoPubTopTab').InfoPubTopTab;
const changes: RouteEntry['load'] = () => require('./changes/InfoPubLibRecordScreen').InfoPubLibRecordScreen;
const changeFilter: RouteEntry['load'] = () => require('./changes/InfoRecordFilterScreen').InfoRecordFilterScreen;

export const routes: AreaRoutes = {
  MainStack: {
    InfoLibTab: tabBar(
      {
        InfoLibCheckStack: {
          label: '查看',
          pictures: ['InfoLookBlue', 'infoLookGray'],
          size: 22,
          stack: { InfoPubTopTab: { load: library, header: { title: '信息库', headerLeft: LeaveButton } } },
        },
        InfoLibRecordStack: {
          label: '记录',
          pictures: ['infoRecordBlue', 'infoRecordGray'],
          size: 20,
          stack: {
            InfoPubLibRecordScreen: { load: changes, header: { title: '信息库变动记录', headerLeft: LeaveButton } },
            InfoRecordFilterScreen: { load: changeFilter, header: { title: '筛选' } },
          },
        },
      },
      { tabBarActiveTintColor: '#17AAFF', tabBarInactiveTintColor: '#9d9d9d' },
    ),
    InfoLibFilterScreen: { load: () => require('./InfoLibFilterScreen').InfoLibFilterScreen, header: { title: '筛选' } },
    InfoLibSelectedParentScreen: {
      load: () => require('./InfoLibSelectedParentScreen').InfoLibSelectedParentScreen,
      header: { title: '已选择家长' },
    },
    InfoLibParentDetailScreen: {
      load: () => require('./InfoLibParentDetailScreen').InfoLibParentDetailScreen,
      header: brandHeader('家长详情'),
    },
  },
  WorkBenchStack: {
    InfoPubTopTab: { load: library, header: { title: '信息库' } },
    InfoPubLibRecordScreen: { load: changes, header: { title: '信息库记录' } },
    InfoRecordFilterScreen: { load: changeFilter, header: { title: '信息库记录筛选' } },
  },
};
