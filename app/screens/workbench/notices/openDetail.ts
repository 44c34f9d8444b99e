import { isAxiosError } from 'axios';
import type { MessageRow } from '../../../im/store/rows';
import { canOpen, navigate, screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notice';
import { StorageHelper } from '../../../services/StorageHelper';
import type { Org, Tenant } from '../../../services/TenantEnv';
import { showLoadingLate } from '../../../ui/loading';
import { ModalAlert, ModalType } from '../../../ui/ModalAlert';
import { OrgMessageApi } from './api';
import { checkFunctionParams, initRouterConfigs, undefinedTarget } from './noticeTargets';
import { visitOrganisation } from './visits';

export type NoticeOrg = Pick<Org, 'id' | 'name'>;

/** The user's organisation that a notice comes from, or else the first of the institution that it names. */
async function organisationToVisit({ id }: NoticeOrg, tenantId?: string) {
  const tenants = (await StorageHelper.get<Tenant[]>('tenants')) ?? [];
  const own = tenants.flatMap(({ orgs }) => orgs ?? []).find((org) => org.id === id);
  return own ?? tenants.find((tenant) => tenant.id === tenantId)?.orgs?.[0];
}

async function findAndOpen({ id, viewMessage, actionMessage }: MessageRow, org: NoticeOrg) {
  const list = screenInFront();
  const { hasRoute } = await OrgMessageApi.checkOrgMessageAuth({ name: viewMessage?.functionName, orgId: org.id });
  if (!list.isInFront()) return;
  if (!hasRoute) return ModalAlert({ type: ModalType.onlyOne, content: '您暂未被分配此功能，没有权限查看详情' });

  const { functionId, functionParam = {} } = actionMessage ?? {};
  const { router, functionParamKeys, otherParam, prepare } = initRouterConfigs(functionId, org);
  checkFunctionParams(functionParamKeys, functionParam);
  if (!canOpen(router)) throw undefinedTarget(functionId);
  const open = () => {
    if (!list.isInFront()) return;
    prepare?.();
    // A list that is open already may show another organisation: with a notice of its own it starts afresh.
    navigate(router, { ...functionParam, ...otherParam, noticeId: id });
  };
  const visited = await organisationToVisit(org, functionParam.tenantId);
  if (visited) await visitOrganisation(visited, open);
  else open();
}

/** Shows what a notice is about, in the organisation that it comes from. */
export async function openDetail(record: MessageRow, org: NoticeOrg) {
  const removeToast = showLoadingLate('加载中');
  try {
    await findAndOpen(record, org);
  } catch (error) {
    // Of a failed request the user has heard already.
    if (!isAxiosError(error)) notice.text((error as Error).message);
  } finally {
    removeToast();
  }
}
