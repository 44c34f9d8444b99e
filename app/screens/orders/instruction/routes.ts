import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    OrderInstructionScreen: { load: () => require('./OrderInstructionScreen').OrderInstructionScreen, header: { title: '订单详情说明' } },
  },
};
