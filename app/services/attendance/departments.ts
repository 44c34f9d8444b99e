import { apiClient } from '../HttpClient';
import { listOf } from '../listOf';

export interface ManagedDepartment {
  id: string;
  name: string;
}

/** The organisations and departments that the user manages. */
export const getDepartmentList = () => listOf(apiClient.get<ManagedDepartment[]>('user/manage-org/list'));
