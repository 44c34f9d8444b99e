import type { AreaRoutes } from '../../../navigation/routeTypes';

/** Both screens draw their own header, on a coloured band. */
const header = { headerShown: false };

export const routes: AreaRoutes = {
  MainStack: {
    MyOrderDetailScreen: { load: () => require('./MyOrderDetailScreen').MyOrderDetailScreen, header },
    MyOrderPaidDetailScreen: { load: () => require('./MyOrderPaidDetailScreen').MyOrderPaidDetailScreen, header },
  },
};
