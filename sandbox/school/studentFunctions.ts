import type { FunctionGroup } from './functions';

export const studentFunctions: FunctionGroup = {
  name: '学员',
  functions: [
    { id: 'MyStudent', name: '我的学员', isGranted: ({ titles }) => titles.some((title) => /老师|教学|主任|校长|主管|顾问/.test(title)) },
    { id: 'StudentScore', name: '学员成绩', isGranted: ({ titles }) => titles.some((title) => /老师|教学|班主任|校长/.test(title)) },
  ],
};
