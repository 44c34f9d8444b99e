import type { AreaRoutes } from '../../navigation/routeTypes';

export const routes: AreaRoutes = {
  ContactsStack: {
    ContactsHomeScreen: { load: () => require('./ContactsHomeScreen').ContactsHomeScreen, header: { title: '通讯录' } },
  },
};
