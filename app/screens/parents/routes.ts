import { routes as leads } from './leads/routes';
import { routes as library } from './library/routes';
import { routes as own } from './own/routes';
import { routes as records } from './records/routes';

declare module '../../services/RouteNames' {
  interface Screens {
    QRCodeScreen: import('./leads/selfEntry/QRCodeScreen').QRCodeScreen;
    ParentTagScreen: import('./leads/tags/ParentTagScreen').ParentTagScreen;
    CommonTagsScreen: import('./leads/tags/CommonTagsScreen').CommonTagsScreen;
    AddTagsScreen: import('./leads/tags/AddTagsScreen').AddTagsScreen;
    InfoPubTopTab: import('./library/InfoPubTopTab').InfoPubTopTab;
    InfoLibFilterScreen: import('./library/InfoLibFilterScreen').InfoLibFilterScreen;
    InfoLibSelectedParentScreen: import('./library/InfoLibSelectedParentScreen').InfoLibSelectedParentScreen;
    InfoLibParentDetailScreen: import('./library/InfoLibParentDetailScreen').InfoLibParentDetailScreen;
    ParentCommonTagsScreen: import('./own/ParentCommonTagsScreen').ParentCommonTagsScreen;
    ParentDetailScreen: import('./own/ParentDetailScreen').ParentDetailScreen;
    ParentDetailTransferReasonScreen: import('./own/ParentDetailTransferReasonScreen').ParentDetailTransferReasonScreen;
    ParentDetailGiveUpReasonScreen: import('./own/ParentDetailGiveUpReasonScreen').ParentDetailGiveUpReasonScreen;
    ParentDetailModifyInfomationScreen: import('./own/ParentDetailModifyInfomationScreen').ParentDetailModifyInfomationScreen;
    ConsultIntentionEditScreen: import('./own/ConsultIntentionEditScreen').ConsultIntentionEditScreen;
    AddStudentScreen: import('./own/AddStudentScreen').AddStudentScreen;
    ParentDetailFollowRecordListScreen: import('./records/ParentDetailFollowRecordListScreen').ParentDetailFollowRecordListScreen;
    ParentOrderListScreen: import('./records/ParentOrderListScreen').ParentOrderListScreen;
    ParentOrderFilterScreen: import('./records/ParentOrderFilterScreen').ParentOrderFilterScreen;
    ParentVisitListScreen: import('./records/ParentVisitListScreen').ParentVisitListScreen;
    ParentVisitFilterScreen: import('./records/ParentVisitFilterScreen').ParentVisitFilterScreen;
    ParentVisitDetailScreen: import('./records/ParentVisitDetailScreen').ParentVisitDetailScreen;
    ParentApntRecordScreen: import('./records/ParentApntRecordScreen').ParentApntRecordScreen;
    ParentApntFilterScreen: import('./records/ParentApntFilterScreen').ParentApntFilterScreen;
    ParentApntDetailScreen: import('./records/ParentApntDetailScreen').ParentApntDetailScreen;
  }
}

export const routes = [leads, library, own, records];
