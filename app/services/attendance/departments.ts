import { apiClient } from '../http/HttpClient';

export interface ManagedDepartment {
  id: string;
  name: string;
}

/** The organisations and departments that the user manages. */
export const getDepartmentList = () => apiClient.getList<ManagedDepartment>('user/manage-org/list');
