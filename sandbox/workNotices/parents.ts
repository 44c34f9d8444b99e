import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import { FunctionIds } from '../../app/screens/workbench/notices/FunctionIds';
import { namesOf } from '../api/names';
import type { School } from '../school';
import { heardIn } from '../school/membership';
import type { Family } from '../school/parents/families';
import type { World } from '../world';
import { type WorkNotice, workNotices } from '.';
import type { DatedNotice } from './approvals';

/** How somebody comes to look after parents. */
const ways = {
  分配: FunctionIds.PARENT_INFORMATION_ASSIGNED,
  转让: FunctionIds.PARENT_INFORMATION_TRANSFERRED,
  共享: FunctionIds.PARENT_INFORMATION_SHARED,
};

type Way = keyof typeof ways;

const noticeOf = (way: Way, to: string, from: string, families: Family[]): WorkNotice => ({
  to,
  orgId: families[0].orgId,
  workType: MessageWorkType.CHECK_DETAIL,
  category: MessageCategoryType.CUSTOMER_MANAGEMENT,
  functionName: '我的家长',
  icon: 'parents',
  title: `家长信息${way}`,
  alert: [`${from}${way}给您${families.length}条家长信息`, `家长：${namesOf(families, '家长')}`],
  functionId: ways[way],
});

export function tellOfParents(world: World, way: Way, to: string, from: string, families: Family[]) {
  if (!families.length) return;
  const orgId = heardIn(world.school, to, families[0].orgId);
  workNotices(world).tell({ ...noticeOf(way, to, from, families), orgId });
}

const TOLD = 3;

/** Each consultant has heard of the last parents whom they were given. */
export function noticesOfParents({ families, people }: School): DatedNotice[] {
  const owners = [...new Set(families.flatMap(({ owner }) => owner ?? []))];
  return owners.flatMap((owner) =>
    families
      .filter((family) => family.owner === owner)
      .sort((one, other) => other.allocationTime!.localeCompare(one.allocationTime!))
      .slice(0, TOLD)
      .map((family) => ({
        id: `parent-${family.id}`,
        at: Date.parse(family.allocationTime!),
        notice: noticeOf('分配', owner, people[0].name, [family]),
      })),
  );
}
