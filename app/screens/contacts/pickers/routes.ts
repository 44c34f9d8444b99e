import type { AreaRoutes, RouteEntry } from '../../../navigation/routeTypes';

const title = '选择联系人';

const friendsPicker: RouteEntry = { load: () => require('./contacts/MyGroupCreatGroupScreen').MyGroupCreatGroupScreen };

const search: RouteEntry = {
  load: () => require('./contacts/SelectContactsSearchScreen').SelectContactsSearchScreen,
  header: { title },
};

/** The address book and the messages each open the contact picker on top of themselves. */
const contactPicker: AreaRoutes['ContactsStack'] = {
  SelectContactsScreen: { load: () => require('./contacts/SelectContactsScreen').SelectContactsScreen, header: { title } },
  SelectColleaguesScreen: { load: () => require('./contacts/SelectColleaguesScreen').SelectColleaguesScreen, header: { title } },
  SelectedPersonsScreen: {
    load: () => require('./contacts/SelectedPersonsScreen').SelectedPersonsScreen,
    header: { title: '已选择联系人' },
  },
  SelectFriendsScreen: { load: () => require('./contacts/SelectFriendsScreen').SelectFriendsScreen, header: { title } },
  SelectContactsSearchAllScreen: search,
  SelectContactsSearchFriendsScreen: search,
  SelectContactsSearchColleaguesScreen: search,
};

export const routes: AreaRoutes = {
  MainStack: {
    ContactSelectorScreen: { load: () => require('./staff/ContactSelectorScreen').ContactSelectorScreen },
    ContactSelectedScreen: {
      load: () => require('./staff/ContactSelectedScreen').ContactSelectedScreen,
      header: { title: '已选择联系人' },
    },
    ContactSelectScreen: {
      load: () => require('./staff/ContactSelectScreen').ContactSelectScreen,
      header: { title: '联系人' },
    },
    EntryOrResignationContactScreen: {
      load: () => require('./staff/EntryOrResignationContactScreen').EntryOrResignationContactScreen,
      header: { title: '联系人' },
    },
    DepartmentSelectScreen: {
      load: () => require('./departments/DepartmentSelectScreen').DepartmentSelectScreen,
      header: { title: '选择部门' },
    },
    SelectPersonTopTabScreen: {
      load: () => require('./persons/SelectPersonTopTabScreen').SelectPersonTopTabScreen,
      header: { title: '选择人员' },
    },
    SelectMemberScreen: { load: () => require('./members/SelectMemberScreen').SelectMemberScreen },
  },
  ContactsStack: {
    ...contactPicker,
    MyGroupCreatGroupScreen: { ...friendsPicker, header: { title: '创建群聊' } },
  },
  ChatStack: {
    ...contactPicker,
    GroupChatCreateScreen: friendsPicker,
  },
};
