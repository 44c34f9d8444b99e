import { apiClient } from '../http/HttpClient';
import { listOf } from '../http/listOf';

export interface ManagedDepartment {
  id: string;
  name: string;
}

/** The organisations and departments that the user manages. */
export const getDepartmentList = () => listOf(apiClient.get<ManagedDepartment[]>('user/manage-org/list'));
