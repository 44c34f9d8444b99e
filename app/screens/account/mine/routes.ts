import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MineStack: {
    MineHomeScreen: { load: () => require('./MineHomeScreen').MineHomeScreen, header: { headerShown: false } },
    MyInfoScreen: { load: () => require('./MyInfoScreen').MyInfoScreen, header: { title: '我的信息' } },
    EditNameScreen: { load: () => require('./EditNameScreen').EditNameScreen, header: { title: '更改名字' } },
    EditGenderScreen: { load: () => require('./EditGenderScreen').EditGenderScreen, header: { title: '设置性别' } },
    EditEmailScreen: { load: () => require('./EditEmailScreen').EditEmailScreen, header: { title: '设置邮箱' } },
    MyQRCodeScreen: { load: () => require('./MyQRCodeScreen').MyQRCodeScreen, header: { title: '我的二维码' } },
    MySettingScreen: { load: () => require('./MySettingScreen').MySettingScreen, header: { title: '设置' } },
  },
};
