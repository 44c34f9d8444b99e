import { routes as forms } from './forms/routes';
import { routes as lists } from './lists/routes';

declare module '../../services/RouteNames' {
  interface Screens {
    FormDetailScreen: import('./forms/FormDetailScreen').FormDetailScreen;
    LocalFormDetailScreen: import('./forms/LocalFormDetailScreen').LocalFormDetailScreen;
    FormScreen: import('./forms/FormScreen').FormScreen;
    PreviewFormDetailScreen: import('./forms/PreviewFormDetailScreen').PreviewFormDetailScreen;
    FilterScreen: import('./lists/FilterScreen').FilterScreen;
    AuditDetailScreen: { params: object }; // function
    AuditOpinionScreen: import('./lists/AuditOpinionScreen').AuditOpinionScreen;
  }
}

export const routes = [forms, lists];
