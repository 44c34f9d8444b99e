import { isAxiosError } from 'axios';
import type { MessageRow } from '../../../im/store/rows';
import { canOpen, navigate, screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import { StorageHelper } from '../../../services/session/StorageHelper';
import type { Org, Tenant } from '../../../services/session/TenantEnv';
import { verifyLoginStatus } from '../../../services/session/userEnv';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { LazyRequest } from '../../../ui/loading/attempt';
import { OrgMessageApi } from './api';
import { checkFunctionParams, initRouterConfigs, undefinedTarget } from './noticeTargets';
import { visitOrganisation } from './visits';

export type NoticeOrg = Pick<Org, 'id' | 'name'>;

/** The organisation that the notice comes from. If the user is not in it, the first one of the institution that the notice names. */
async function organisationToVisit({ id }: NoticeOrg, tenantId?: string) {
  const ownIn = (tenants?: Tenant[] | null) => tenants?.flatMap(({ orgs }) => orgs ?? []).find((org) => org.id === id);
  const known = ownIn(await StorageHelper.get<Tenant[]>('tenants'));
  if (known) return known;
  // The user may just have joined it.
  const { tenants } = await verifyLoginStatus();
  return ownIn(tenants) ?? tenants?.find((tenant) => tenant.id === tenantId)?.orgs?.[0];
}

async function findAndOpen({ id, viewMessage, actionMessage }: MessageRow, org: NoticeOrg) {
  const list = screenInFront();
  const { hasRoute } = await OrgMessageApi.checkOrgMessageAuth({ name: viewMessage?.functionName, orgId: org.id });
  if (!list.isInFront()) return;
  if (!hasRoute) return ModalAlert({ type: ModalType.onlyOne, content: '您暂未被分配此功能，没有权限查看详情' });

  const functionId = actionMessage?.functionId;
  const functionParam = actionMessage?.functionParam ?? {};
  const { router, functionParamKeys, otherParam, prepare } = initRouterConfigs(functionId, org);
  checkFunctionParams(functionParamKeys, functionParam);
  if (!canOpen(router)) throw undefinedTarget(functionId);
  const open = () => {
    if (!list.isInFront()) return;
    prepare?.();
    // The list may already be open for another organisation. The notice's id makes its parameters new, so that it starts again.
    navigate(router, { ...functionParam, ...otherParam, noticeId: id });
  };
  const visited = await organisationToVisit(org, functionParam.tenantId);
  if (visited) await visitOrganisation(visited, open);
  else open();
}

/** Shows what a notice is about, in the organisation that it comes from. */
export const openDetail = (record: MessageRow, org: NoticeOrg) =>
  LazyRequest(
    () => findAndOpen(record, org),
    '加载中',
    // The client has already told the user of failed requests.
    (error) => !isAxiosError(error) && notice.text((error as Error).message),
  );
