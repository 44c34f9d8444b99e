import { routes as forms } from './forms/routes';
import { routes as lists } from './lists/routes';

declare module '../../services/RouteNames' {
  interface Screens {
    AuditDetailScreen: { params: import('../../forms/audit/AuditDetailStore').AuditDetailParams };
    MyPending: import('./lists/AuditListScreen').AuditListScreen;
    MyApproved: import('./lists/AuditListScreen').AuditListScreen;
    MyApplication: import('./lists/AuditListScreen').AuditListScreen;
    CcMe: import('./lists/AuditListScreen').AuditListScreen;
    ShareMe: import('./lists/AuditListScreen').AuditListScreen;
    FormDetailScreen: import('./forms/FormDetailScreen').FormDetailScreen;
    LocalFormDetailScreen: import('./forms/LocalFormDetailScreen').LocalFormDetailScreen;
    PreviewFormDetailScreen: import('./forms/PreviewFormDetailScreen').PreviewFormDetailScreen;
    FilterScreen: import('./lists/FilterScreen').FilterScreen;
    AuditOpinionScreen: import('./lists/AuditOpinionScreen').AuditOpinionScreen;
  }
}

export const routes = [forms, lists];
