import type { AreaRoutes } from '../../navigation/routeTypes';
import type { ArchLevel } from './CompanyArchScreen';
import { openLevels } from './openLevels';

export const routes: AreaRoutes = {
  ContactsStack: {
    ContactsHomeScreen: { load: () => require('./ContactsHomeScreen').ContactsHomeScreen, header: { title: '通讯录' } },
    CompanyArchScreen: {
      load: () => require('./CompanyArchScreen').CompanyArchScreen,
      header: (props) => ({ title: openLevels<ArchLevel>(props)[0]?.org.name }),
    },
  },
};
