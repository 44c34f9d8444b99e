import type { AreaRoutes } from '../../navigation/routeTypes';
import { tabBar } from '../../navigation/tabBar';

declare module '../../services/RouteNames' {
  interface Screens {
    InputRemarkScreen: import('./punch/InputRemarkScreen').InputRemarkScreen;
    MyClassDetailScreen: import('./punch/MyClassDetailScreen').MyClassDetailScreen;
    RealTimeStatisticsScreen: import('./organisation/RealTimeStatisticsScreen').RealTimeStatisticsScreen;
    SignTypeStaticsScreen: import('./lists/SignTypeStaticsScreen').SignTypeStaticsScreen;
    PersonStaticsScreen: import('./figures/PersonStaticsScreen').PersonStaticsScreen;
    RestAndNotSchedulingScreen: import('./lists/RestAndNotSchedulingScreen').RestAndNotSchedulingScreen;
    SearchPersonOrClassesScreen: import('./lists/SearchPersonOrClassesScreen').SearchPersonOrClassesScreen;
    PunchCardDetailScreen: import('./lists/PunchCardDetailScreen').PunchCardDetailScreen;
    PersonAttendanceDetailScreen: import('./calendar/PersonAttendanceDetailScreen').PersonAttendanceDetailScreen;
  }
}

export const routes: AreaRoutes[] = [
  {
    MainStack: {
      MyAttendanceTab: tabBar(
        {
          SignScreen: {
            label: '打卡',
            pictures: ['signActive', 'signInactive'],
            screen: {
              load: () => require('./punch/SignScreen').SignScreen,
              header: ({ route }) => ({ title: route.params?.orgName }),
            },
          },
          WeeksStatisticScreen: {
            label: '统计',
            pictures: ['weekStaActive', 'weekStaInactive'],
            screen: { load: () => require('./figures/WeeksStatisticScreen').WeeksStatisticScreen, header: { title: '统计' } },
          },
          MonthlyStatisticScreen: {
            label: '考勤月历',
            pictures: ['monthStaActive', 'monthStaInactive'],
            screen: { load: () => require('./calendar/MonthlyStatisticScreen').MonthlyStatisticScreen, header: { title: '考勤月历' } },
          },
        },
        { tabBarActiveTintColor: '#20A0FF' },
      ),
      InputRemarkScreen: { load: () => require('./punch/InputRemarkScreen').InputRemarkScreen, header: { title: '添加备注' } },
      MyClassDetailScreen: { load: () => require('./punch/MyClassDetailScreen').MyClassDetailScreen, header: { title: '班次详情' } },
    },
    WorkBenchStack: {
      RealTimeStatisticsScreen: { load: () => require('./organisation/RealTimeStatisticsScreen').RealTimeStatisticsScreen },
      SignTypeStaticsScreen: { load: () => require('./lists/SignTypeStaticsScreen').SignTypeStaticsScreen },
      PersonStaticsScreen: { load: () => require('./figures/PersonStaticsScreen').PersonStaticsScreen, header: { title: '统计' } },
      RestAndNotSchedulingScreen: { load: () => require('./lists/RestAndNotSchedulingScreen').RestAndNotSchedulingScreen },
      SearchPersonOrClassesScreen: {
        load: () => require('./lists/SearchPersonOrClassesScreen').SearchPersonOrClassesScreen,
        header: { title: '搜索' },
      },
      PunchCardDetailScreen: { load: () => require('./lists/PunchCardDetailScreen').PunchCardDetailScreen, header: { title: '出勤明细' } },
      PersonAttendanceDetailScreen: {
        load: () => require('./calendar/PersonAttendanceDetailScreen').PersonAttendanceDetailScreen,
        header: { title: '考勤月历' },
      },
    },
  },
];
