import { TenantUserType } from '../../../services/contacts/tenantUser';
import { StaffApi, type StaffDetail, type StaffSaveBody } from '../api';
import { says } from './says';

const MOST_TRIES = 3;

/** In milliseconds. What was sent at the same moment has arrived by then. */
const MOMENT = 400;

const aMoment = () => new Promise((resolve) => setTimeout(resolve, MOMENT));

/**
 * Changes a colleague's record, which the platform replaces as a whole. It is read first, so that what others have changed stays. Somebody
 * who saves at the same moment can still replace it: it is read again, and saved again if what was changed here is gone. `bodyOf` builds the
 * record as it was read, or with what was changed.
 */
export async function saveTogether(id: string, type: TenantUserType, bodyOf: (detail: StaffDetail, isChanged: boolean) => StaffSaveBody) {
  for (let tries = 0; tries < MOST_TRIES; tries++) {
    if (tries) await aMoment();
    const detail = await StaffApi.getStaffDetail(id, type);
    const body = bodyOf(detail, true);
    if (says(bodyOf(detail, false), body)) return;
    // The record of somebody who has joined has an id of its own.
    await StaffApi.modifyStaff({ ...body, type, id: type === TenantUserType.official ? detail.id : id });
  }
}
