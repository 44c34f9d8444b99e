import type { AreaRoutes } from '../../navigation/routeTypes';
import { routes as about } from './about/routes';
import { routes as mine } from './mine/routes';

declare module '../../services/RouteNames' {
  interface Screens {
    HistoryVersionDetailsScreen: import('./about/HistoryVersionDetailsScreen').HistoryVersionDetailsScreen;
    CodeLoginScreen: import('./login/CodeLoginScreen').CodeLoginScreen;
    PasswordLoginScreen: import('./login/PasswordLoginScreen').PasswordLoginScreen;
    ForgetPasswordScreen: import('./password/ForgetPasswordScreen').ForgetPasswordScreen;
    ResetPasswordScreen: import('./password/ResetPasswordScreen').ResetPasswordScreen;
    UserRegisterScreen: import('./registration/UserRegisterScreen').UserRegisterScreen;
    UserRegisterAgreementScreen: import('./registration/UserRegisterAgreementScreen').UserRegisterAgreementScreen;
    SettingInfoScreen: import('./registration/SettingInfoScreen').SettingInfoScreen;
    ChangePhoneConfirmScreen: import('./phone/ChangePhoneConfirmScreen').ChangePhoneConfirmScreen;
    ChangePasswordConfirmScreen: import('./password/ChangePasswordConfirmScreen').ChangePasswordConfirmScreen;
    ScannerLoginScreen: import('./webLogin/ScannerLoginScreen').ScannerLoginScreen;
  }
}

export const routes: AreaRoutes[] = [
  {
    AccountStack: {
      CodeLoginScreen: { load: () => require('./login/CodeLoginScreen').CodeLoginScreen, takesParams: true },
      PasswordLoginScreen: { load: () => require('./login/PasswordLoginScreen').PasswordLoginScreen, takesParams: true },
      ForgetPasswordScreen: { load: () => require('./password/ForgetPasswordScreen').ForgetPasswordScreen },
      ResetPasswordScreen: { load: () => require('./password/ResetPasswordScreen').ResetPasswordScreen },
      UserRegisterScreen: { load: () => require('./registration/UserRegisterScreen').UserRegisterScreen },
      UserRegisterAgreementScreen: {
        load: () => require('./registration/UserRegisterAgreementScreen').UserRegisterAgreementScreen,
      },
      SettingInfoScreen: { load: () => require('./registration/SettingInfoScreen').SettingInfoScreen },
    },
    MineStack: {
      ChangePhoneScreen: { load: () => require('./phone/ChangePhoneScreen').ChangePhoneScreen, header: { title: '更换手机号码' } },
      ChangePhoneConfirmScreen: {
        load: () => require('./phone/ChangePhoneConfirmScreen').ChangePhoneConfirmScreen,
        header: { title: '更换手机号码' },
      },
      ChangePasswordScreen: {
        load: () => require('./password/ChangePasswordScreen').ChangePasswordScreen,
        header: { title: '修改密码' },
      },
      VerifyPhoneNumberScreen: {
        load: () => require('./password/VerifyPhoneNumberScreen').VerifyPhoneNumberScreen,
        header: { title: '验证手机号' },
      },
      ChangePasswordConfirmScreen: {
        load: () => require('./password/ChangePasswordConfirmScreen').ChangePasswordConfirmScreen,
        header: { title: '修改密码' },
      },
    },
    ChatStack: {
      ScannerLoginScreen: { load: () => require('./webLogin/ScannerLoginScreen').ScannerLoginScreen, header: { title: '扫码登录' } },
    },
  },
  about,
  mine,
];
