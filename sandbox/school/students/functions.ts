import type { FunctionGroup, Post } from '../functions';

/** Whether somebody decides which colleague is responsible for a student. */
export const allocatesStudents = ({ titles }: Post) => titles.some((title) => /教学主管|校长|(?<!班)主任/.test(title));

export const studentFunctions: FunctionGroup = {
  name: '学员',
  functions: [
    { id: 'MyStudent', name: '我的学员', isGranted: ({ titles }) => titles.some((title) => /老师|教学|主任|校长|主管|顾问/.test(title)) },
    { id: 'StudentBank', name: '学员库', isGranted: allocatesStudents },
    { id: 'StudentScore', name: '学员成绩', isGranted: ({ titles }) => titles.some((title) => /老师|教学|班主任|校长/.test(title)) },
  ],
};
