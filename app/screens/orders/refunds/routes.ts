import type { AreaRoutes } from '../../../navigation/routeTypes';
import { brandHeader } from '../../../navigation/stackOptions';

const detail = { title: '退费申请详情' };

export const routes: AreaRoutes = {
  MainStack: {
    OrderRefundScreen: { load: () => require('./RefundScreens').OrderRefundScreen, header: brandHeader() },
    PeriodRefundScreen: { load: () => require('./RefundScreens').PeriodRefundScreen, header: brandHeader() },
    OrderRefundApplyDetailScreen: { load: () => require('./RefundDetailScreens').OrderRefundApplyDetailScreen, header: detail },
    PeriodRefundApplyDetailScreen: { load: () => require('./RefundDetailScreens').PeriodRefundApplyDetailScreen, header: detail },
  },
};
