import type { AreaRoutes } from '../../navigation/routeTypes';
import { routes as details } from './details/routes';
import { routes as management } from './management/routes';
import { routes as records } from './records/routes';

declare module '../../services/RouteNames' {
  interface Screens {
    CallRecodeVisitForm: import('./details/CallRecodeVisitForm').CallRecodeVisitForm;
    CallRecodeForm: import('./details/CallRecodeForm').CallRecodeForm;
    CallDetailsScreen: import('./details/CallDetailsScreen').CallDetailsScreen;
    CallFilterScreen: import('./management/CallFilterScreen').CallFilterScreen;
    SelectParentsScreen: import('./management/SelectParentsScreen').SelectParentsScreen;
    SelectDurationScreen: import('./management/SelectDurationScreen').SelectDurationScreen;
    SelectTimeScreen: import('./management/SelectTimeScreen').SelectTimeScreen;
    CallRecordListScreen: import('./records/CallRecordListScreen').CallRecordListScreen;
    FilterDateScreen: import('./records/FilterDateScreen').FilterDateScreen;
  }
}

export const routes: AreaRoutes[] = [details, management, records];
