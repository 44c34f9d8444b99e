import { routes as detail } from './detail/routes';
import { routes as editing } from './editing/routes';
import { routes as history } from './history/routes';
import { routes as library } from './library/routes';
import { routes as maintenance } from './maintenance/routes';
import { routes as orders } from './orders/routes';
import { routes as own } from './own/routes';
import { routes as scores } from './scores/routes';
import { routes as statistics } from './statistics/routes';

declare module '../../services/RouteNames' {
  interface Screens {
    StuDetailScreen: import('./detail/StuDetailScreen').StuDetailScreen;
    HelpStuGroupDetailScreen: import('./detail/HelpStuGroupDetailScreen').HelpStuGroupDetailScreen;
    StuEditInfoScreen: import('./editing/StuEditInfoScreen').StuEditInfoScreen;
    StuAddFamilyMemberScreen: import('./editing/StuFamilyMemberScreen').StuFamilyMemberScreen;
    StuEditFamilyMemberScreen: import('./editing/StuFamilyMemberScreen').StuFamilyMemberScreen;
    StuOperationHistoryScreen: import('./history/StuOperationHistoryScreen').StuOperationHistoryScreen;
    StuOperationHistoryFilterScreen: import('./history/StuOperationHistoryFilterScreen').StuOperationHistoryFilterScreen;
    StuLibFilterScreen: import('./library/StuLibFilterScreen').StuLibFilterScreen;
    SelectedStuScreen: import('./library/SelectedStuScreen').SelectedStuScreen;
    StuMaintainRecordScreen: import('./maintenance/StuMaintainRecordScreen').StuMaintainRecordScreen;
    StuMaintainRecordFilterScreen: import('./maintenance/StuMaintainRecordFilterScreen').StuMaintainRecordFilterScreen;
    StuMaintainRecordAddScreen: import('./maintenance/StuMaintainRecordAddScreen').StuMaintainRecordAddScreen;
    StuMaintainMeetRecordDetailScreen: import('./maintenance/StuMaintainMeetRecordDetailScreen').StuMaintainMeetRecordDetailScreen;
    StuOrderListScreen: import('./orders/StuOrderListScreen').StuOrderListScreen;
    MyStuOrderFilterScreen: import('./../../crm/SubmitDaysScreen').SubmitDaysScreen;
    MyStuFilterScreen: import('./own/MyStuFilterScreen').MyStuFilterScreen;
    MyStuScoreListScreen: import('./scores/student/MyStuScoreListScreen').MyStuScoreListScreen;
    MyStuScoreFilterScreen: import('./scores/student/MyStuScoreFilterScreen').MyStuScoreFilterScreen;
    MyStuScoreAddScreen: import('./scores/student/MyStuScoreAddScreen').MyStuScoreAddScreen;
    MyStuScoreDetailScreen: import('./scores/student/MyStuScoreDetailScreen').MyStuScoreDetailScreen;
    MyStuScoreSelectSubScreen: import('./scores/MyStuScoreSelectSubScreen').MyStuScoreSelectSubScreen;
    ScoreEditScreen: import('./scores/ScoreEditScreen').ScoreEditScreen;
    ScoreSelectStuScreen: import('./scores/ScoreSelectStuScreen').ScoreSelectStuScreen;
    ScoreFilterScreen: import('./scores/ScoreFilterScreen').ScoreFilterScreen;
    ScoreDetailScreen: import('./scores/ScoreDetailScreen').ScoreDetailScreen;
  }
}

export const routes = [detail, editing, history, library, maintenance, orders, own, scores, statistics];
