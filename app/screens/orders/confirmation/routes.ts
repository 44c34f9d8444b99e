import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    ConfirmOrderScreen: { load: () => require('./ConfirmOrderScreen').ConfirmOrderScreen, header: { title: '确认订单' } },
    ChooseCouponScreen: { load: () => require('./ChooseCouponScreen').ChooseCouponScreen, header: { title: '选择优惠活动' } },
    OrderSuccessScreen: { load: () => require('./OrderSuccessScreen').OrderSuccessScreen, header: { title: '提交成功' } },
    OrderBoughtScreen: { load: () => require('./OrderBoughtScreen').OrderBoughtScreen, header: { title: '订单列表' } },
  },
};
