import { routes as home } from './home/routes';
import { routes as notices } from './notices/routes';
import { routes as reports } from './reports/routes';

declare module '../../services/RouteNames' {
  interface Screens {
    WorkbenchSearchScreen: import('./home/WorkbenchSearchScreen').WorkbenchSearchScreen;
    OrgMessageListScreen: import('./notices/OrgMessageListScreen').OrgMessageListScreen;
    ReportFormDetailScreen: import('./reports/ReportFormDetailScreen').ReportFormDetailScreen;
    ReportSortScreen: import('./reports/ReportSortScreen').ReportSortScreen;
  }
}

export const routes = [home, notices, reports];
