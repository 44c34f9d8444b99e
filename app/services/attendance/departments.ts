import { apiClient } from '../HttpClient';

export interface ManagedDepartment {
  id: string;
  name: string;
}

/** The organisations and departments that the user manages. */
export const getDepartmentList = () => apiClient.get<ManagedDepartment[]>('user/manage-org/list');
