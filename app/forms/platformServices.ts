import { createContext } from 'react';
import { goBack, navigate } from '../navigation/NavigationService';
import type { RouteName } from '../services/RouteNames';
import { Qiniu } from '../services/utils';
import { isInDoubt } from '../ui/loading/once';
import type { EngineServices } from './contract';
import { type FormRequests, formRequests } from './write/contract';

/** The screens on which the fields of a form choose persons and departments. */
export const pickerRoutes = {
  contactSelectScreen: 'ContactSelectScreen',
  entryOrResignationSelectScreen: 'EntryOrResignationContactScreen',
  selectPersonTopTabScreen: 'SelectPersonTopTabScreen',
  departmentSelectScreen: 'DepartmentSelectScreen',
} as const satisfies EngineServices;

export const servicesOf = (requests: FormRequests): EngineServices => ({
  upload: async (path) => Qiniu.uploadFile(path, await requests.getUploadToken()),
  // The form of a try whose reply got lost may have arrived, with this picture in it.
  deleteQiniu: async (url) => void (isInDoubt() || (await requests.deleteQiNiu(url))),
  getTimeDuration: requests.getTimeDuration,
  getRepairCount: requests.getRepairCount,
  getUser: requests.getUser,
});

/** What controls need from the app and from the platform. A form inside another one uses what the outer one was given. */
export const FormServices = createContext<EngineServices>({
  navigation: { navigate: (route, params) => navigate(route as RouteName, params), goBack },
  ...pickerRoutes,
  ...servicesOf(formRequests),
});
