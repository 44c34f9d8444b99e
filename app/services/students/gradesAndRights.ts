import { apiClient } from '../http/HttpClient';
import { unlessRefused } from '../http/refusal';
import { StudentLibraryApi } from './StudentLibraryApi';

export interface GradeOption {
  label: string;
  value: string;
  sort: number;
}

export class GradeApi {
  /** The institution's grades, as options of a choice. */
  static async getGradeList(): Promise<GradeOption[]> {
    const grades = await StudentLibraryApi.getAvailibleGradeList();
    return grades.map(({ id, value, sort }) => ({ label: value, value: id, sort }));
  }
}

export class OrderPermissionApi {
  /** Whether the user has a function of the workbench. The parameter's spelling is the endpoint's. */
  static myOrderPermissionsAuth = (routId = 'OrdersCreate') =>
    unlessRefused(apiClient.ask('/auth/route', { params: { routId }, isQuiet: 'refused' }), false);
}

/** The duties that a staff member can have towards a student. */
export const myDuty = ['家长负责人', '学员负责人', '班组负责人', '学科老师'].map((value, index) => ({
  id: index + 1,
  value,
  checked: false,
}));
