import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  ChatStack: {
    OrgMessageListScreen: { load: () => require('./OrgMessageListScreen').OrgMessageListScreen, takesParams: true },
  },
};
