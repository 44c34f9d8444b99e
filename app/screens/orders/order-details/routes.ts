import type { AreaRoutes } from '../../../navigation/routeTypes';

/** Both draw a header of their own. */
const header = { headerShown: false };

export const routes: AreaRoutes = {
  MainStack: {
    MyOrderDetailScreen: { load: () => require('./MyOrderDetailScreen').MyOrderDetailScreen, header },
    MyOrderPaidDetailScreen: { load: () => require('./MyOrderPaidDetailScreen').MyOrderPaidDetailScreen, header },
  },
};
