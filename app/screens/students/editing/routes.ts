import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    StuEditInfoScreen: { load: () => require('./StuEditInfoScreen').StuEditInfoScreen, header: { title: '修改学员基本信息' } },
    StuAddFamilyMemberScreen: { load: () => require('./StuFamilyMemberScreen').StuFamilyMemberScreen, header: { title: '添加其他联系人' } },
    StuEditFamilyMemberScreen: {
      load: () => require('./StuFamilyMemberScreen').StuFamilyMemberScreen,
      header: { title: '修改其他联系人' },
    },
  },
};
