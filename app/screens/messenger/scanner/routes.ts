import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  ChatStack: {
    ScannerScreen: { load: () => require('./ScannerScreen').ScannerScreen, header: { title: '扫一扫' } },
    MyQRCodeResultScreen: { load: () => require('./MyQRCodeResultScreen').MyQRCodeResultScreen, header: { title: '添加好友' } },
  },
};
