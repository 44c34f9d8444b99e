import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    TaskExamDescScreen: { load: () => require('./TaskExamDescScreen').TaskExamDescScreen },
    TaskExamScreen: { load: () => require('./TaskExamScreen').TaskExamScreen, header: { title: '' } },
    TaskExamResultScreen: { load: () => require('./TaskExamResultScreen').TaskExamResultScreen },
    TaskExamAnalyzeScreen: { load: () => require('./TaskExamAnalyzeScreen').TaskExamAnalyzeScreen, header: { title: '' } },
    TaskExamRecordScreen: { load: () => require('./TaskExamRecordScreen').TaskExamRecordScreen, header: { title: '考试记录' } },
  },
};
