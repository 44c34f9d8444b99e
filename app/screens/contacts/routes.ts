import type { AreaRoutes } from '../../navigation/routeTypes';
import type { ArchLevel } from './CompanyArchScreen';
import { openLevels } from './openLevels';

export const routes: AreaRoutes = {
  ContactsStack: {
    ContactsHomeScreen: { load: () => require('./ContactsHomeScreen').ContactsHomeScreen, header: { title: '通讯录' } },
    CreateEnterpriseScreen: {
      load: () => require('./CreateEnterpriseScreen').CreateEnterpriseScreen,
      header: { title: '创建企业' },
    },
    CompanyInviteListScreen: {
      load: () => require('./CompanyInviteListScreen').CompanyInviteListScreen,
      header: { title: '企业邀请' },
    },
    CompanyUserSearchScreen: {
      load: () => require('./CompanyUserSearchScreen').CompanyUserSearchScreen,
      header: { title: '成员搜索' },
    },
    CompanyArchScreen: {
      load: () => require('./CompanyArchScreen').CompanyArchScreen,
      header: (props) => ({ title: openLevels<ArchLevel>(props)[0]?.org.name }),
    },
  },
};
