import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    MyStuScoreListScreen: { load: () => require('./student/MyStuScoreListScreen').MyStuScoreListScreen },
    MyStuScoreFilterScreen: { load: () => require('./student/MyStuScoreFilterScreen').MyStuScoreFilterScreen, header: { title: '筛选' } },
    MyStuScoreAddScreen: { load: () => require('./student/MyStuScoreAddScreen').MyStuScoreAddScreen, header: { title: '添加成绩' } },
    MyStuScoreDetailScreen: {
      load: () => require('./student/MyStuScoreDetailScreen').MyStuScoreDetailScreen,
      header: { title: '成绩详情' },
    },
    MyStuScoreSelectSubScreen: {
      load: () => require('./MyStuScoreSelectSubScreen').MyStuScoreSelectSubScreen,
      header: { title: '选择科目' },
    },
  },
  WorkBenchStack: {
    ScoreListScreen: { load: () => require('./ScoreListScreen').ScoreListScreen, header: { title: '成绩表' } },
    ScoreAddScreen: { load: () => require('./ScoreAddScreen').ScoreAddScreen, header: { title: '添加成绩' } },
    ScoreEditScreen: { load: () => require('./ScoreEditScreen').ScoreEditScreen, header: { title: '编辑成绩' } },
    ScoreSelectStuScreen: { load: () => require('./ScoreSelectStuScreen').ScoreSelectStuScreen, header: { title: '选择学员' } },
    ScoreFilterScreen: { load: () => require('./ScoreFilterScreen').ScoreFilterScreen, header: { title: '筛选' } },
    ScoreDetailScreen: { load: () => require('./ScoreDetailScreen').ScoreDetailScreen, header: { title: '成绩详情' } },
  },
};
