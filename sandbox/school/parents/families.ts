import type { InfoSource, TagGroup } from '../../../app/services/parents/InfoLibApi';
import type { ConsultationIntention, ParentRecord } from '../../../app/services/parents/ParentRecord';
import { schoolingOf } from '../grades';
import { userIdOf } from '../people';
import { atWork, countFor, DAY } from './history';

/** A parent in an institution's information library; without an owner nobody takes care of them yet. */
export interface Family extends Omit<
  ParentRecord,
  'owner' | 'sharer' | 'backPhones' | 'intoTime' | 'lastContactTime' | 'lastContactSuccess'
> {
  /** The campus that they came to. */
  orgId: string;
  infoFrom: string;
  backPhones: { name: string; phone: string }[];
  consultationIntention: ConsultationIntention;
  /** Ids of tags. */
  parentTags: string[];
  remarkTags: string[];
  /** User ids of the person who looks after them, and of those with whom that person shares them. */
  owner?: string;
  sharers: string[];
  createdAt: string;
  intoTime: string;
  allocationTime?: string;
  signedStatus: 0 | 1;
}

export const infoSources: InfoSource[] = ['朋友介绍', '校门口咨询', '线上广告', '电话来访', '老生续报'].map((name, index) => ({
  id: `source${index + 1}`,
  name,
}));

/** How ten families in turn have found the school, by the place of the source. Most have heard of it from a friend. */
const cameFrom = [0, 1, 2, 3, 4, 0, 2, 0, 1, 0];

const colours = (color: string, backgroundColor: string) => JSON.stringify({ color, backgroundColor });

const group = (id: string, name: string, isMultiple: boolean, style: string, tags: string[]): Required<TagGroup> => ({
  id,
  name,
  isMultiple,
  style,
  tags: tags.map((tag, index) => ({ id: `${id}0${index + 1}`, name: tag })),
});

export const parentTagGroups = [
  group('11', '意向程度', false, colours('#F5A623', '#FEF6E9'), ['高意向', '一般', '暂不考虑']),
  group('12', '关注点', true, colours('#17AAFF', '#E8F7FF'), ['师资', '价格', '距离', '口碑']),
  group('13', '暑期活动', true, colours('#8A6DE9', '#F1EDFD'), ['夏令营', '公开课']),
];

/** Parents keep their tags of these groups, and nobody is given new ones. */
export const retiredTagGroups = ['13'];

export const studentTagGroups = [
  group('21', '学习习惯', true, colours('#5FC329', '#EFF9EA'), ['主动', '需督促', '粗心']),
  group('22', '性格', true, colours('#BD10E0', '#F8E7FC'), ['外向', '内向']),
  group('23', '升学目标', false, colours('#F5A623', '#FEF6E9'), ['重点高中', '普通高中', '艺术特长', '出国留学']),
];

const SURNAMES = '李王张刘陈杨赵黄周吴徐孙马朱胡郭何林高罗';
const PARENTS = ['建军', '秀兰', '国强', '桂芳', '志远', '丽萍', '立新', '晓东', '美玲', '海燕', '长江', '红梅', '永胜'];

/** One in three has a second number, and a few have three more. */
const backPhonesOf = (place: number) =>
  Array.from({ length: place % 3 ? 0 : place % 9 ? 1 : 3 }, (_, index) => ({
    name: `备用电话${index + 1}`,
    phone: String(13700137000 + place + index * 1000),
  }));

interface Intake {
  orgId: string;
  count: number;
  /** Places of the consultants who share the work; without them nobody has been given these parents. */
  owners?: number[];
}

const intakes: Intake[] = [
  { orgId: 't1-o-2', count: 130 },
  { orgId: 't1-o-2', count: 60, owners: [11] },
  { orgId: 't1-o-2', count: 24, owners: [12, 13] },
  { orgId: 't1-o-3', count: 18 },
  { orgId: 't1-o-3', count: 30, owners: [20, 21] },
];

/** What most parents have told of their first child. */
function intentionOf(place: number): ConsultationIntention {
  const { grade, school } = schoolingOf(place * 2);
  return place % 5 ? { stuSchool: school, intentionGrade: grade.value, intentionSubjects: ['数学'] } : {};
}

/** One in four has signed. The newest came this morning; those with whom something has happened came before it did. */
function createFamily({ orgId, owners }: Intake, index: number, place: number, now: number): Family {
  const id = `f${place + 1}`;
  const isSigned = !!owners && index % 4 === 1;
  const daysKnown = isSigned ? 400 : owners && countFor({ id }) ? 50 : 0;
  const into = now - (daysKnown + (index * index) / 20) * DAY - 3 * 60 * 60 * 1000;
  const name = SURNAMES[place % SURNAMES.length] + PARENTS[place % PARENTS.length];
  return {
    id,
    orgId,
    name,
    registerName: place % 3 ? name : '',
    phone: String(13900139000 + place),
    backPhones: backPhonesOf(place),
    ...(place % 5 === 2 && { workName: '朝阳区第一人民医院', position: '护士长', edu: '本科', degree: '学士' }),
    address: place % 2 ? `和平路${place + 1}号` : '',
    infoFrom: infoSources[cameFrom[place % cameFrom.length]].id,
    consultationIntention: intentionOf(place),
    parentTags: place % 6 ? [parentTagGroups[place % 2].tags[place % 3].id, ...(place % 13 ? [] : ['1301'])] : [],
    remarkTags: place % 7 ? [] : ['周末有空'],
    createdAt: atWork(into - DAY / 24, now),
    intoTime: atWork(into, now),
    signedStatus: isSigned ? 1 : 0,
    sharers: owners && index % 5 === 2 ? [userIdOf(owners[0] === 11 ? 12 : 11)] : [],
    ...(owners && { owner: userIdOf(owners[index % owners.length]), allocationTime: atWork(into + DAY / 12, now) }),
  };
}

export function createFamilies(now = Date.now()) {
  const families: Family[] = [];
  for (const intake of intakes) {
    for (let index = 0; index < intake.count; index++) families.push(createFamily(intake, index, families.length, now));
  }
  return families;
}
