import type { AreaRoutes } from '../../../navigation/routeTypes';
import { brandHeader } from '../../../navigation/stackOptions';

const header = brandHeader('转课');

export const routes: AreaRoutes = {
  MainStack: {
    OrderTransferClassScreen: { load: () => require('./TransferScreens').OrderTransferClassScreen, header },
    PeriodTransferClassScreen: { load: () => require('./TransferScreens').PeriodTransferClassScreen, header },
    SelectPeriodScreen: { load: () => require('./SelectPeriodScreen').SelectPeriodScreen, header: { title: '选择转入课时卡' } },
  },
};
