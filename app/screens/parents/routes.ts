import type { AreaRoutes, RouteEntry } from '../../navigation/routeTypes';
import { brandHeader } from '../../navigation/stackOptions';
import { tabBar } from '../../navigation/tabBar';
import { LeaveButton } from './library/LeaveButton';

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

const library: RouteEntry['load'] = () => require('./library/InfoPubTopTab').InfoPubTopTab;
const changes: RouteEntry['load'] = () => require('./library/changes/InfoPubLibRecordScreen').InfoPubLibRecordScreen;
const changeFilter: RouteEntry['load'] = () => require('./library/changes/InfoRecordFilterScreen').InfoRecordFilterScreen;

const filter = { title: '筛选' };
const detail = { title: '详情' };

export const routes: AreaRoutes[] = [
  {
    WorkBenchStack: {
      InfoInputScreen: { load: () => require('./leads/entry/InfoInputScreen').InfoInputScreen, header: { title: '信息录入' } },
      QRCodeInputScreen: { load: () => require('./leads/selfEntry/QRCodeInputScreen').QRCodeInputScreen, header: { title: '二维码录入' } },
      QRCodeScreen: { load: () => require('./leads/selfEntry/QRCodeScreen').QRCodeScreen, header: { headerShown: false } },
      ParentTagScreen: { load: () => require('./leads/tags/ParentTagScreen').ParentTagScreen, header: { title: '标签' } },

      InfoPubTopTab: { load: library, header: { title: '信息库' } },
      InfoPubLibRecordScreen: { load: changes, header: { title: '信息库记录' } },
      InfoRecordFilterScreen: { load: changeFilter, header: { title: '信息库记录筛选' } },
    },
    MainStack: {
      CommonTagsScreen: { load: () => require('./leads/tags/CommonTagsScreen').CommonTagsScreen, header: { title: '标签' } },
      AddTagsScreen: { load: () => require('./leads/tags/AddTagsScreen').AddTagsScreen, header: { title: '备注标签' } },

      InfoLibTab: tabBar(
        {
          InfoLibCheckStack: {
            label: '查看',
            pictures: ['InfoLookBlue', 'infoLookGray'],
            size: 22,
            stack: { InfoPubTopTab: { load: library, header: { title: '信息库', headerLeft: LeaveButton } } },
          },
          InfoLibRecordStack: {
            label: '记录',
            pictures: ['infoRecordBlue', 'infoRecordGray'],
            size: 20,
            stack: {
              InfoPubLibRecordScreen: { load: changes, header: { title: '信息库变动记录', headerLeft: LeaveButton } },
              InfoRecordFilterScreen: { load: changeFilter, header: filter },
            },
          },
        },
        { tabBarActiveTintColor: '#17AAFF', tabBarInactiveTintColor: '#9d9d9d' },
      ),
      InfoLibFilterScreen: { load: () => require('./library/InfoLibFilterScreen').InfoLibFilterScreen, header: filter },
      InfoLibSelectedParentScreen: {
        load: () => require('./library/InfoLibSelectedParentScreen').InfoLibSelectedParentScreen,
        header: { title: '已选择家长' },
      },
      InfoLibParentDetailScreen: {
        load: () => require('./library/InfoLibParentDetailScreen').InfoLibParentDetailScreen,
        header: brandHeader('家长详情'),
      },

      ParentTopTab: { load: () => require('./own/ParentTopTab').ParentTopTab, header: { title: '家长列表' } },
      ParentCommonTagsScreen: { load: () => require('./own/ParentCommonTagsScreen').ParentCommonTagsScreen, header: filter },
      ParentDetailScreen: { load: () => require('./own/ParentDetailScreen').ParentDetailScreen, header: brandHeader('家长详情') },
      ParentDetailTransferReasonScreen: {
        load: () => require('./own/ParentDetailTransferReasonScreen').ParentDetailTransferReasonScreen,
        header: { title: '转让原因' },
      },
      ParentDetailGiveUpReasonScreen: {
        load: () => require('./own/ParentDetailGiveUpReasonScreen').ParentDetailGiveUpReasonScreen,
        header: { title: '放弃原因' },
      },
      ParentDetailModifyInfomationScreen: {
        load: () => require('./own/ParentDetailModifyInfomationScreen').ParentDetailModifyInfomationScreen,
        header: { title: '修改家长信息' },
      },
      ConsultIntentionEditScreen: {
        load: () => require('./own/ConsultIntentionEditScreen').ConsultIntentionEditScreen,
        header: { title: '编辑咨询意向' },
      },
      AddStudentScreen: { load: () => require('./own/AddStudentScreen').AddStudentScreen, header: { title: '添加学员' } },

      ParentDetailFollowRecordListScreen: {
        load: () => require('./records/ParentDetailFollowRecordListScreen').ParentDetailFollowRecordListScreen,
        header: { title: null },
      },
      ParentOrderListScreen: {
        load: () => require('./records/ParentOrderListScreen').ParentOrderListScreen,
        header: { title: '订单记录' },
      },
      ParentOrderFilterScreen: { load: () => require('./records/ParentOrderFilterScreen').ParentOrderFilterScreen, header: filter },
      ParentVisitListScreen: {
        load: () => require('./records/ParentVisitListScreen').ParentVisitListScreen,
        header: { title: '到访记录' },
      },
      ParentVisitFilterScreen: { load: () => require('./records/ParentVisitFilterScreen').ParentVisitFilterScreen, header: filter },
      ParentVisitDetailScreen: { load: () => require('./records/ParentVisitDetailScreen').ParentVisitDetailScreen, header: detail },
      ParentApntRecordScreen: {
        load: () => require('./records/ParentApntRecordScreen').ParentApntRecordScreen,
        header: { title: '预约记录' },
      },
      ParentApntFilterScreen: { load: () => require('./records/ParentApntFilterScreen').ParentApntFilterScreen, header: filter },
      ParentApntDetailScreen: { load: () => require('./records/ParentApntDetailScreen').ParentApntDetailScreen, header: detail },
    },
  },
];
