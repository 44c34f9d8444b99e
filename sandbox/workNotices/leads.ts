import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import { FunctionIds } from '../../app/screens/workbench/notices/FunctionIds';
import type { School } from '../school';
import { campusOf } from '../school/membership';
import type { Family } from '../school/parents/families';
import type { World } from '../world';
import { workNotices } from '.';
import type { DatedNotice } from './approvals';

/** The people who lead the advisers of a campus hear of each parent whom nobody looks after yet. */
const noticesOfLead = (school: School, { id, orgId, name, createdAt }: Family): DatedNotice[] =>
  school.positions
    .filter((position) => position.title === '咨询主管' && campusOf(school, position.orgId).id === orgId)
    .map(({ userId: to }) => ({
      id: `lead-${id}-${to}`,
      at: Date.parse(createdAt),
      notice: {
        to,
        orgId,
        workType: MessageWorkType.CHECK_DETAIL,
        category: MessageCategoryType.CUSTOMER_MANAGEMENT,
        functionName: '信息库',
        icon: 'parents',
        title: '新的家长信息',
        alert: [`家长：${name}`, '还没有负责人，请及时分配'],
        functionId: FunctionIds.INFORMATION_ENTRY,
      },
    }));

const TOLD = 3;

export const noticesOfLeads = (school: School) =>
  school.families
    .filter(({ owner }) => !owner)
    .slice(0, TOLD)
    .flatMap((family) => noticesOfLead(school, family));

export function tellOfLead(world: World, family: Family) {
  for (const { id, notice } of noticesOfLead(world.school, family)) workNotices(world).tell(notice, { id });
}
