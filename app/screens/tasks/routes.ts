import { routes as detail } from './detail/routes';
import { routes as exams } from './exams/routes';
import { routes as growth } from './growth/routes';
import { routes as income } from './income/routes';
import { routes as list } from './list/routes';

declare module '../../services/RouteNames' {
  interface Screens {
    TaskDetailsScreen: import('./detail/TaskDetailsScreen').TaskDetailsScreen;
    TaskStudyChooseFileScreen: import('./detail/TaskStudyChooseFileScreen').TaskStudyChooseFileScreen;
    WorkEventDetailsScreen: import('./detail/WorkEventDetailsScreen').WorkEventDetailsScreen;
    TaskExamDescScreen: import('./exams/TaskExamDescScreen').TaskExamDescScreen;
    TaskExamScreen: import('./exams/TaskExamScreen').TaskExamScreen;
    TaskExamResultScreen: import('./exams/TaskExamResultScreen').TaskExamResultScreen;
    TaskExamAnalyzeScreen: import('./exams/TaskExamAnalyzeScreen').TaskExamAnalyzeScreen;
    TaskExamRecordScreen: import('./exams/TaskExamRecordScreen').TaskExamRecordScreen;
    GrowthPathScreen: import('./growth/GrowthPathScreen').GrowthPathScreen;
    GradeCertificateDetailsScreen: import('./growth/GradeCertificateDetailsScreen').GradeCertificateDetailsScreen;
    MyIncomeScreen: import('./income/MyIncomeScreen').MyIncomeScreen;
    MyIncomeFilterScreen: import('./income/MyIncomeFilterScreen').MyIncomeFilterScreen;
    MyTaskListScreen: import('./list/MyTaskListScreen').MyTaskListScreen;
    TaskSearchScreen: import('./list/TaskSearchScreen').TaskSearchScreen;
    TaskFilterScreen: import('./list/TaskFilterScreen').TaskFilterScreen;
  }
}

export const routes = [detail, exams, growth, income, list];
