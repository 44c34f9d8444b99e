import type { AreaRoutes, RouteEntry } from '../../navigation/routeTypes';
import { titled } from '../../navigation/stackOptions';
import { openLevels } from '../../ui/people/openLevels';
import type { ArchLevel } from './organisations/CompanyArchScreen';
import { routes as pickers } from './pickers/routes';

declare module '../../services/RouteNames' {
  interface Screens {
    SelectContactsSearchAllScreen: import('./pickers/contacts/SelectContactsSearchScreen').SelectContactsSearchScreen;
    SelectContactsSearchFriendsScreen: import('./pickers/contacts/SelectContactsSearchScreen').SelectContactsSearchScreen;
    SelectContactsSearchColleaguesScreen: import('./pickers/contacts/SelectContactsSearchScreen').SelectContactsSearchScreen;
    SelectContactsScreen: { params: import('./pickers/contacts/SelectContactsScreen').SelectContactsParams };
    SelectColleaguesScreen: import('./pickers/contacts/SelectColleaguesScreen').SelectColleaguesScreen;
    SelectedPersonsScreen: import('./pickers/contacts/SelectedPersonsScreen').SelectedPersonsScreen;
    SelectFriendsScreen: import('./pickers/contacts/SelectFriendsScreen').SelectFriendsScreen;
    ContactSelectorScreen: import('./pickers/staff/ContactSelectorScreen').ContactSelectorScreen;
    ContactSelectedScreen: import('./pickers/staff/ContactSelectedScreen').ContactSelectedScreen;
    ContactSelectScreen: import('./pickers/staff/ContactSelectScreen').ContactSelectScreen;
    EntryOrResignationContactScreen: import('./pickers/staff/EntryOrResignationContactScreen').EntryOrResignationContactScreen;
    DepartmentSelectScreen: import('./pickers/departments/DepartmentSelectScreen').DepartmentSelectScreen;
    SelectPersonTopTabScreen: import('./pickers/persons/SelectPersonTopTabScreen').SelectPersonTopTabScreen;
    SelectMemberScreen: import('./pickers/members/SelectMemberScreen').SelectMemberScreen;
    MemberInfoScreen: import('./profile/MemberInfoScreen').MemberInfoScreen;
    SimpleTextEditScreen: import('./profile/SimpleTextEditScreen').SimpleTextEditScreen;
    CompanyUserSearchScreen: import('./organisations/CompanyUserSearchScreen').CompanyUserSearchScreen;
    CompanyArchScreen: import('./organisations/CompanyArchScreen').CompanyArchScreen;
    ContactSearchScreen: import('./home/ContactSearchScreen').ContactSearchScreen;
  }
}

const friendApply: RouteEntry = { load: () => require('./friends/FriendApplyScreen').FriendApplyScreen, header: { title: '好友申请' } };
const addFriend: RouteEntry = { load: () => require('./friends/AddFriendScreen').AddFriendScreen, header: { title: '添加好友' } };

/** Screens that the address book and the messages each open on top of themselves. */
const shared: AreaRoutes['ContactsStack'] = {
  MemberInfoScreen: { load: () => require('./profile/MemberInfoScreen').MemberInfoScreen, header: { headerShown: false } },
  SimpleTextEditScreen: {
    load: () => require('./profile/SimpleTextEditScreen').SimpleTextEditScreen,
    header: titled('编辑'),
  },
  MyGroupsScreen: { load: () => require('./friends/MyGroupsScreen').MyGroupsScreen, header: { title: '我的群组' } },
};

export const routes: AreaRoutes[] = [
  {
    ContactsStack: {
      ...shared,
      ContactsHomeScreen: { load: () => require('./home/ContactsHomeScreen').ContactsHomeScreen, header: { title: '通讯录' } },
      CreateEnterpriseScreen: {
        load: () => require('./organisations/CreateEnterpriseScreen').CreateEnterpriseScreen,
        header: { title: '创建企业' },
      },
      CompanyInviteListScreen: {
        load: () => require('./organisations/CompanyInviteListScreen').CompanyInviteListScreen,
        header: { title: '企业邀请' },
      },
      CompanyUserSearchScreen: {
        load: () => require('./organisations/CompanyUserSearchScreen').CompanyUserSearchScreen,
        header: { title: '成员搜索' },
      },
      CompanyArchScreen: {
        load: () => require('./organisations/CompanyArchScreen').CompanyArchScreen,
        header: (props) => ({ title: openLevels<ArchLevel>(props)[0]?.org.name }),
      },
      ContactSearchScreen: { load: () => require('./home/ContactSearchScreen').ContactSearchScreen, header: { headerShown: false } },
      FriendsScreen: { load: () => require('./friends/FriendsScreen').FriendsScreen, header: { title: '我的好友' } },
      FriendApplyScreen: friendApply,
      MyFriendAddFriendScreen: addFriend,
    },
    ChatStack: {
      ...shared,
      ChatFriendApplyScreen: friendApply,
      FriendAddScreen: addFriend,
    },
  },
  pickers,
];
