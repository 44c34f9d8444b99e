import { createChat } from '../../../ui/charts/createChat';
import type { PageAccess } from './CommonPanelTabStore';

export interface ReportChartProps extends PageAccess {
  controlPanelId: string;
  isPageHide: boolean;
  isRefreshData: boolean;
}

const SystemChartPage: string = require('./systemChart.page').default;

export const ReportChartView = createChat<ReportChartProps>(SystemChartPage);
