import { TenantUserType } from '../../../services/contacts/tenantUser';
import { StaffApi, type StaffDetail, type StaffSaveBody } from '../api';

/** Changes a colleague's record, which the platform replaces as a whole. It is read first, so that what others have changed stays. */
export async function saveTogether(id: string, type: TenantUserType, bodyOf: (detail: StaffDetail) => StaffSaveBody) {
  const detail = await StaffApi.getStaffDetail(id, type);
  // The record of somebody who has joined has an id of its own.
  await StaffApi.modifyStaff({ ...bodyOf(detail), type, id: type === TenantUserType.official ? detail.id : id });
}
