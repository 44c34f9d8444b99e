import { routes as confirmation } from './confirmation/routes';
import { routes as instruction } from './instruction/routes';
import { routes as myOrders } from './my-orders/routes';
import { routes as orderDetails } from './order-details/routes';
import { routes as periodCards } from './period-cards/routes';
import { routes as products } from './products/routes';
import { routes as recommendations } from './recommendations/routes';
import { routes as refunds } from './refunds/routes';
import { routes as students } from './students/routes';
import { routes as transfers } from './transfers/routes';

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

export const routes = [
  confirmation,
  instruction,
  myOrders,
  orderDetails,
  periodCards,
  products,
  recommendations,
  refunds,
  students,
  transfers,
];
