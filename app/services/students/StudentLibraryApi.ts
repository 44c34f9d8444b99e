import { apiClient } from '../http/HttpClient';
import { pagedPost } from '../http/pagedCalls';
import type { StudentRecord, StuSignedType } from './StudentRecord';

export interface Grade {
  id: string;
  value: string;
  sort: number;
}

export interface StudentLibraryQuery {
  /** Whether somebody is responsible for the students. */
  isAllocated: boolean;
  name?: string;
  /** Finds students who have no tag of these groups. */
  noTags?: string[];
  signedStatus?: StuSignedType;
  grades?: string[];
  /** Ids of tags by the id of their group. */
  tags?: Record<string, string[]>;
}

/** The institution's students, and who is responsible for them. */
export class StudentLibraryApi {
  static allotOwner = (students: string[], owner: string) => apiClient.post('student/allocater', { students, owner });

  static changeOwner = (students: string[], owner: string) => apiClient.post('student/change-owner', { students, owner });

  static cancelOwner = (students: string[]) => apiClient.post('student/cancel-owner', { students });

  static getStuListByOffset = (query: StudentLibraryQuery, offset: number, size: number) =>
    apiClient.postPage<StudentRecord>('student/page/offset', { ...query, offset, size });

  static getStuList = pagedPost<StudentRecord, StudentLibraryQuery>('student/page');

  static getAvailibleGradeList = () => apiClient.getList<Grade>('config/grade/list');
}
