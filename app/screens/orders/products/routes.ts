import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    AddOrderScreen: { load: () => require('./AddOrderScreen').AddOrderScreen, header: { title: '添加订单' } },
  },
};
