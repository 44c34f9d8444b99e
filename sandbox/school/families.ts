import type { InfoChangeRecord, InfoEntry, InfoSource, TagGroup } from '../../app/services/InfoLibApi';
import { userIdOf } from './people';

/** A parent in an institution's information library; without an owner nobody takes care of them yet. */
export interface Family extends InfoEntry {
  id: string;
  /** The campus that they came to. */
  orgId: string;
  student: { id: string; name: string };
  parentTags: string[];
  createdAt: string;
  intoTime: string;
  allocationTime?: string;
  signedStatus: 0 | 1;
}

export interface FamilyChange extends InfoChangeRecord {
  orgId: string;
}

export const infoSources: InfoSource[] = ['朋友介绍', '校门口咨询', '线上广告', '电话来访', '老生续报'].map((name, index) => ({
  id: `source${index + 1}`,
  name,
}));

const colours = (color: string, backgroundColor: string) => JSON.stringify({ color, backgroundColor });

const group = (id: string, name: string, isMultiple: boolean, style: string, tags: string[]): TagGroup => ({
  id,
  name,
  isMultiple,
  style,
  tags: tags.map((tag, index) => ({ id: `${id}-${index + 1}`, name: tag })),
});

export const parentTagGroups = [
  group('pt1', '意向程度', false, colours('#F5A623', '#FEF6E9'), ['高意向', '一般', '暂不考虑']),
  group('pt2', '关注点', true, colours('#17AAFF', '#E8F7FF'), ['师资', '价格', '距离', '口碑']),
];

export const studentTagGroups = [
  group('st1', '学习习惯', true, colours('#5FC329', '#EFF9EA'), ['主动', '需督促', '粗心']),
  group('st2', '性格', true, colours('#BD10E0', '#F8E7FC'), ['外向', '内向']),
];

const PARENTS = ['李建军', '王秀兰', '张国强', '刘桂芳', '陈志远', '杨丽萍', '赵立新', '黄晓东', '周美玲', '吴海燕', '徐长江', '孙红梅'];
const CHILDREN = ['子涵', '梓轩', '一诺', '浩宇', '欣怡', '沐辰', '雨桐', '俊熙'];
const DAY = 24 * 60 * 60 * 1000;
const START = Date.UTC(2026, 8, 1, 2);

/** Two thirds of the parents have an owner, a third of those have signed. */
function createFamily(orgId: string, owners: number[], index: number): Family {
  const name = PARENTS[index % PARENTS.length];
  const into = START + index * DAY;
  const owned = index % 3 > 0;
  return {
    id: `f${orgId}-${index + 1}`,
    orgId,
    name,
    phone: String(13900139000 + index + Number(orgId.at(-1)) * 100),
    infoFrom: infoSources[index % infoSources.length].id,
    student: { id: `s${orgId}-${index + 1}`, name: name[0] + CHILDREN[index % CHILDREN.length] },
    stuSchool: index % 2 ? '实验小学' : '第八中学',
    parentTags: [parentTagGroups[index % 2].tags[index % 3].id],
    createdAt: new Date(into - 3600_000).toISOString(),
    intoTime: new Date(into).toISOString(),
    signedStatus: index % 9 === 1 ? 1 : 0,
    ...(owned && { owner: userIdOf(owners[index % owners.length]), allocationTime: new Date(into + DAY / 2).toISOString() }),
  };
}

export const createFamilies = () => ({
  families: [
    ...Array.from({ length: 36 }, (_, index) => createFamily('t1-o-2', [11, 12, 13], index)),
    ...Array.from({ length: 18 }, (_, index) => createFamily('t1-o-3', [20, 21], index)),
  ],
  familyChanges: [] as FamilyChange[],
});
