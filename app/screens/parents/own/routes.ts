import type { AreaRoutes } from '../../../navigation/routeTypes';
import { brandHeader } from '../../../navigation/stackOptions';

export const routes: AreaRoutes = {
  MainStack: {
    ParentTopTab: { load: () => require('./ParentTopTab').ParentTopTab, header: { title: '家长列表' } },
    ParentCommonTagsScreen: { load: () => require('./ParentCommonTagsScreen').ParentCommonTagsScreen, header: { title: '筛选' } },
    ParentDetailScreen: { load: () => require('./ParentDetailScreen').ParentDetailScreen, header: brandHeader('家长详情') },
    ParentDetailTransferReasonScreen: {
      load: () => require('./ParentDetailTransferReasonScreen').ParentDetailTransferReasonScreen,
      header: { title: '转让原因' },
    },
    ParentDetailGiveUpReasonScreen: {
      load: () => require('./ParentDetailGiveUpReasonScreen').ParentDetailGiveUpReasonScreen,
      header: { title: '放弃原因' },
    },
    ParentDetailModifyInfomationScreen: {
      load: () => require('./ParentDetailModifyInfomationScreen').ParentDetailModifyInfomationScreen,
      header: { title: '修改家长信息' },
    },
    ConsultIntentionEditScreen: {
      load: () => require('./ConsultIntentionEditScreen').ConsultIntentionEditScreen,
      header: { title: '编辑咨询意向' },
    },
    AddStudentScreen: { load: () => require('./AddStudentScreen').AddStudentScreen, header: { title: '添加学员' } },
  },
};
