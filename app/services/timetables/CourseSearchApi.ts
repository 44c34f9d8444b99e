import { apiClient } from '../HttpClient';

export interface Lesson {
  /** Texts, as they are shown. */
  localDate: string;
  startTime: string;
  endTime: string;
  subject: string;
}

export class CourseSearchApi {
  /** Those of today. */
  static getStuCourseOfToday = (studentId: string) => apiClient.get<Lesson[]>('/course/search/student/current', { params: { studentId } });
}
