import type { AreaRoutes } from '../../navigation/routeTypes';
import { brandHeader } from '../../navigation/stackOptions';

declare module '../../services/RouteNames' {
  interface Screens {
    ConfirmOrderScreen: import('./confirmation/ConfirmOrderScreen').ConfirmOrderScreen;
    ChooseCouponScreen: import('./confirmation/ChooseCouponScreen').ChooseCouponScreen;
    OrderSuccessScreen: import('./confirmation/OrderSuccessScreen').OrderSuccessScreen;
    OrderBoughtScreen: import('./confirmation/OrderBoughtScreen').OrderBoughtScreen;
    OrderInstructionScreen: import('./instruction/OrderInstructionScreen').OrderInstructionScreen;
    MyOrderFilterScreen: import('./my-orders/MyOrderFilterScreen').MyOrderFilterScreen;
    MyOrderDetailScreen: import('./order-details/MyOrderDetailScreen').MyOrderDetailScreen;
    MyOrderPaidDetailScreen: import('./order-details/MyOrderPaidDetailScreen').MyOrderPaidDetailScreen;
    PeriodCardCommonTagsScreen: import('./period-cards/all/PeriodCardCommonTagsScreen').PeriodCardCommonTagsScreen;
    PeriodCardDetailScreen: import('./period-cards/detail/PeriodCardDetailScreen').PeriodCardDetailScreen;
    MyStuPeriodListScreen: import('./period-cards/student/MyStuPeriodListScreen').MyStuPeriodListScreen;
    PeriodCardLibraryDetailScreen: import('./period-cards/detail/PeriodCardLibraryDetailScreen').PeriodCardLibraryDetailScreen;
    AddOrderScreen: import('./products/AddOrderScreen').AddOrderScreen;
    RecommendFormListScreen: import('./recommendations/RecommendFormListScreen').RecommendFormListScreen;
    OrderRefundScreen: import('./refunds/RefundScreens').OrderRefundScreen;
    PeriodRefundScreen: import('./refunds/RefundScreens').PeriodRefundScreen;
    OrderRefundApplyDetailScreen: import('./refunds/RefundDetailScreens').OrderRefundApplyDetailScreen;
    PeriodRefundApplyDetailScreen: import('./refunds/RefundDetailScreens').PeriodRefundApplyDetailScreen;
    CompleteInfoScreen: import('./students/CompleteInfoScreen').CompleteInfoScreen;
    OrderTransferClassScreen: import('./transfers/TransferScreens').OrderTransferClassScreen;
    PeriodTransferClassScreen: import('./transfers/TransferScreens').PeriodTransferClassScreen;
    SelectPeriodScreen: import('./transfers/SelectPeriodScreen').SelectPeriodScreen;
  }
}

/** The screen draws a header of its own, on a coloured band. */
const drawsOwn = { headerShown: false };
const refund = { title: '退费申请详情' };
const transfer = brandHeader('转课');

export const routes: AreaRoutes[] = [
  {
    WorkBenchStack: {
      MyOrderScreen: { load: () => require('./my-orders/MyOrderScreen').MyOrderScreen, header: { title: '学员订单' } },
      MyOrderFilterScreen: { load: () => require('./my-orders/MyOrderFilterScreen').MyOrderFilterScreen, header: { title: '筛选' } },

      PeriodCardTopTab: { load: () => require('./period-cards/all/PeriodCardTopTab').PeriodCardTopTab, header: { title: '学员课时卡' } },
      PeriodCardCommonTagsScreen: {
        load: () => require('./period-cards/all/PeriodCardCommonTagsScreen').PeriodCardCommonTagsScreen,
        header: { title: '筛选' },
      },

      AddOrderTopTab: { load: () => require('./students/AddOrderTopTab').AddOrderTopTab, header: { title: '选择学员' } },
    },
    MainStack: {
      ConfirmOrderScreen: { load: () => require('./confirmation/ConfirmOrderScreen').ConfirmOrderScreen, header: { title: '确认订单' } },
      ChooseCouponScreen: {
        load: () => require('./confirmation/ChooseCouponScreen').ChooseCouponScreen,
        header: { title: '选择优惠活动' },
      },
      OrderSuccessScreen: { load: () => require('./confirmation/OrderSuccessScreen').OrderSuccessScreen, header: { title: '提交成功' } },
      OrderBoughtScreen: { load: () => require('./confirmation/OrderBoughtScreen').OrderBoughtScreen, header: { title: '订单列表' } },

      OrderInstructionScreen: {
        load: () => require('./instruction/OrderInstructionScreen').OrderInstructionScreen,
        header: { title: '订单详情说明' },
      },

      MyOrderDetailScreen: { load: () => require('./order-details/MyOrderDetailScreen').MyOrderDetailScreen, header: drawsOwn },
      MyOrderPaidDetailScreen: { load: () => require('./order-details/MyOrderPaidDetailScreen').MyOrderPaidDetailScreen, header: drawsOwn },

      PeriodCardDetailScreen: {
        load: () => require('./period-cards/detail/PeriodCardDetailScreen').PeriodCardDetailScreen,
        header: brandHeader('课时卡详情'),
      },
      MyStuPeriodListScreen: {
        load: () => require('./period-cards/student/MyStuPeriodListScreen').MyStuPeriodListScreen,
        header: { title: null },
      },
      PeriodCardLibraryDetailScreen: {
        load: () => require('./period-cards/detail/PeriodCardLibraryDetailScreen').PeriodCardLibraryDetailScreen,
        header: { title: '库存课时详情' },
      },

      AddOrderScreen: { load: () => require('./products/AddOrderScreen').AddOrderScreen, header: { title: '添加订单' } },

      RecommendFormListScreen: {
        load: () => require('./recommendations/RecommendFormListScreen').RecommendFormListScreen,
        header: { title: '推荐单' },
      },

      OrderRefundScreen: { load: () => require('./refunds/RefundScreens').OrderRefundScreen, header: brandHeader() },
      PeriodRefundScreen: { load: () => require('./refunds/RefundScreens').PeriodRefundScreen, header: brandHeader() },
      OrderRefundApplyDetailScreen: { load: () => require('./refunds/RefundDetailScreens').OrderRefundApplyDetailScreen, header: refund },
      PeriodRefundApplyDetailScreen: { load: () => require('./refunds/RefundDetailScreens').PeriodRefundApplyDetailScreen, header: refund },

      CompleteInfoScreen: { load: () => require('./students/CompleteInfoScreen').CompleteInfoScreen, header: { title: '确认学员信息' } },

      OrderTransferClassScreen: { load: () => require('./transfers/TransferScreens').OrderTransferClassScreen, header: transfer },
      PeriodTransferClassScreen: { load: () => require('./transfers/TransferScreens').PeriodTransferClassScreen, header: transfer },
      SelectPeriodScreen: { load: () => require('./transfers/SelectPeriodScreen').SelectPeriodScreen, header: { title: '选择转入课时卡' } },
    },
  },
];
