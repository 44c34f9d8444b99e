import { navigate } from '../../../navigation/NavigationService';
import { StaffCrumbStore } from '../../../services/personnel/StaffCrumbStore';
import { TenantEnv } from '../../../services/session/TenantEnv';

/** Opens the staff of the current organisation, the outermost level. */
export async function goToStaffManageScreen(route: 'StaffManageScreen', name = '') {
  const org = { id: (await TenantEnv.getOrgID()) ?? '', name };
  StaffCrumbStore.setCrumbs([{ org }]);
  navigate(route, { org });
}
