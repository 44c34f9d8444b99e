import type { FunctionGroup } from './functions';

export const studentFunctions: FunctionGroup = {
  name: '学员',
  functions: [
    { id: 'StudentScore', name: '学员成绩', isGranted: ({ titles }) => titles.some((title) => /老师|教学|班主任|校长/.test(title)) },
  ],
};
