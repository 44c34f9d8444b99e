import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  ChatStack: {
    ChatSettingScreen: { load: () => require('./ChatSettingScreen').ChatSettingScreen, header: { title: '聊天信息' } },
    GroupMembersScreen: { load: () => require('./GroupMembersScreen').GroupMembersScreen, header: { title: '群成员' } },
    RemoveGroupMemberScreen: {
      load: () => require('./RemoveGroupMemberScreen').RemoveGroupMemberScreen,
      header: { title: '移除群组成员' },
    },
    GroupManageScreen: { load: () => require('./GroupManageScreen').GroupManageScreen, header: { title: '群管理' } },
    GroupAdminScreen: { load: () => require('./GroupAdminScreen').GroupAdminScreen, header: { title: '群管理员' } },
    GroupAdminAddScreen: { load: () => require('./GroupAdminAddScreen').GroupAdminAddScreen, header: { title: '添加管理员' } },
    GroupTransferScreen: { load: () => require('./GroupTransferScreen').GroupTransferScreen, header: { title: '转让群主' } },
    GroupQRCodeScreen: { load: () => require('./GroupQRCodeScreen').GroupQRCodeScreen, header: { title: '群二维码' } },
    QRCodeJoinVerifyOFFScreen: {
      load: () => require('./QRCodeJoinVerifyOFFScreen').QRCodeJoinVerifyOFFScreen,
      header: { title: '加入群聊' },
    },
    QRCodeJoinVerifyONScreen: {
      load: () => require('./QRCodeJoinVerifyONScreen').QRCodeJoinVerifyONScreen,
      header: { title: '入群请求' },
    },
    JoinGroupApplyScreen: { load: () => require('./JoinGroupApplyScreen').JoinGroupApplyScreen, header: { title: '入群申请' } },
  },
};
