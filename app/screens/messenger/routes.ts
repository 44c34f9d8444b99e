import { routes as chat } from './chat/routes';
import { routes as chatSearch } from './chat-search/routes';
import { routes as documents } from './documents/routes';
import { routes as groups } from './groups/routes';
import { routes as notices } from './notices/routes';
import { routes as scanner } from './scanner/routes';

declare module '../../services/RouteNames' {
  interface Screens {
    MoreFriendsScreen: import('./chat-search/MoreFriendsScreen').MoreFriendsScreen;
    MoreGroupsScreen: import('./chat-search/MoreGroupsScreen').MoreGroupsScreen;
    MoreChatHistoryScreen: import('./chat-search/MoreChatHistoryScreen').MoreChatHistoryScreen;
    ChatHistoryDetailScreen: import('./chat-search/ChatHistoryDetailScreen').ChatHistoryDetailScreen;
    ChatHistoryConTextScreen: import('./chat-search/ChatHistoryConTextScreen').ChatHistoryConTextScreen;
    SearchChatHistoryScreen: import('./chat-search/SearchChatHistoryScreen').SearchChatHistoryScreen;
    SelectSendPersonScreen: import('./chat-search/SelectSendPersonScreen').SelectSendPersonScreen;
    SearchChatHistoryImgScreen: import('./chat-search/SearchChatHistoryImgScreen').SearchChatHistoryImgScreen;
    SearchChatHistoryFileScreen: import('./chat-search/SearchChatHistoryFileScreen').SearchChatHistoryFileScreen;
    ChatScreen: import('./chat/ChatScreen').ChatScreen;
    SelectMentionFriendScreen: import('./chat/SelectMentionFriendScreen').SelectMentionFriendScreen;
    DocViewerScreen: import('./documents/DocViewerScreen').DocViewerScreen;
    ChatSettingScreen: import('./groups/ChatSettingScreen').ChatSettingScreen;
    GroupMembersScreen: import('./groups/GroupMembersScreen').GroupMembersScreen;
    RemoveGroupMemberScreen: import('./groups/RemoveGroupMemberScreen').RemoveGroupMemberScreen;
    GroupManageScreen: import('./groups/GroupManageScreen').GroupManageScreen;
    GroupAdminScreen: import('./groups/GroupAdminScreen').GroupAdminScreen;
    GroupAdminAddScreen: import('./groups/GroupAdminAddScreen').GroupAdminAddScreen;
    GroupTransferScreen: import('./groups/GroupTransferScreen').GroupTransferScreen;
    GroupQRCodeScreen: import('./groups/GroupQRCodeScreen').GroupQRCodeScreen;
    QRCodeJoinVerifyOFFScreen: import('./groups/QRCodeJoinVerifyOFFScreen').QRCodeJoinVerifyOFFScreen;
    QRCodeJoinVerifyONScreen: import('./groups/QRCodeJoinVerifyONScreen').QRCodeJoinVerifyONScreen;
    JoinGroupApplyScreen: import('./groups/JoinGroupApplyScreen').JoinGroupApplyScreen;
    GroupNotificationScreen: import('./notices/GroupNotificationScreen').GroupNotificationScreen;
    GroupNotificationEditScreen: import('./notices/GroupNotificationEditScreen').GroupNotificationEditScreen;
    GroupNotificationDetailScreen: import('./notices/GroupNotificationDetailScreen').GroupNotificationDetailScreen;
    MyQRCodeResultScreen: import('./scanner/MyQRCodeResultScreen').MyQRCodeResultScreen;
  }
}

export const routes = [chat, chatSearch, documents, groups, notices, scanner];
