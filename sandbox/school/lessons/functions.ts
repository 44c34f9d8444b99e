import type { FunctionGroup } from '../functions';
import { plansLessons } from '../timetables/functions';

export const lessonsFunctions: FunctionGroup = {
  name: '上课',
  functions: [
    { id: 'Course', name: '日课程', isGranted: plansLessons },
    { id: 'DataLibrary', name: '资料库', isGranted: plansLessons },
    { id: 'DataLibraryPersonal', name: '个人库', isGranted: plansLessons },
    { id: 'student_face_collect', name: '人脸采集', isGranted: plansLessons },
  ],
};
