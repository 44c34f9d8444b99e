import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import type { School } from '../school';
import type { DiskEntry, DiskShare } from '../school/cloud-disk';
import { placesOf, receiversOf } from '../school/cloud-disk/receivers';
import type { World } from '../world';
import { workNotices } from '.';
import type { DatedNotice } from './approvals';

/** What the receivers of a share hear, each in the organisation where they find it. */
function noticesOfShare(school: School, entry: DiskEntry, share: DiskShare): DatedNotice[] {
  const owner = school.people.find(({ userId }) => userId === entry.owner)!;
  return receiversOf(school, entry, share).flatMap((to) =>
    placesOf(school, entry, to)
      .slice(0, 1)
      .map((orgId) => ({
        id: `share-${entry.id}-${to}-${share.at}`,
        at: Date.parse(share.at),
        notice: {
          to,
          orgId,
          workType: MessageWorkType.CHECK_DETAIL,
          category: MessageCategoryType.OTHER,
          functionName: '云盘',
          icon: 'cloudDisk' as const,
          title: '共享文件',
          alert: [`${owner.name}共享给您：${entry.name}`],
          functionId: 'cloudDisk',
          functionParam: { id: entry.id },
        },
      })),
  );
}

/** Includes shares that were ended since. */
export const noticesOfShares = (school: School) =>
  [...school.cloudDisk.values()].flatMap((entry) => (entry.announced ? noticesOfShare(school, entry, entry.announced) : []));

/** Only tells people who did not have the share before. */
export function tellOfShare(world: World, entry: DiskEntry, earlier: string[]) {
  entry.announced = entry.share!;
  for (const { id, notice } of noticesOfShare(world.school, entry, entry.share!))
    if (!earlier.includes(notice.to)) workNotices(world).tell(notice, { id });
}
