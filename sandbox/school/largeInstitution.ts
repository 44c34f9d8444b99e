import type { School } from '.';
import { type Branch, found } from './organisations';
import { createPerson } from './people';

const SURNAMES = [...'赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨朱秦尤许何吕施张孔曹严华金魏陶姜'];
const GIVEN = [...'伟芳娜敏静丽强磊军洋勇艳杰娟涛明超秀霞平刚桂英华玉萍红玲芬燕彬凤洁梅琳素云莲真环雪荣爱妹香月莺媛'];

const CAMPUSES = 12;
const PER_DEPARTMENT = 12;

/** Spreads over all the names that the characters give, the same way at every start. */
function nameOf(place: number) {
  const spread = place * 7919;
  const surname = SURNAMES[spread % SURNAMES.length];
  const first = GIVEN[Math.floor(spread / SURNAMES.length) % GIVEN.length];
  const second = GIVEN[Math.floor(spread / SURNAMES.length / GIVEN.length) % GIVEN.length];
  return surname + first + (place % 5 ? second : '');
}

/**
 * Adds an institution for measuring: its staff stand behind everybody who is in the school already, its tree is six
 * levels deep, and the first person of the school leads it.
 */
export function addLargeInstitution(school: School, staff: number) {
  const { people } = school;
  let next = people.length + 1;
  const end = next + staff;
  for (let place = next; place < end; place += 1) people.push(createPerson(nameOf(place), place % 2 ? 0 : 1, place));

  const perCampus = Math.ceil(staff / CAMPUSES);

  function campus(): Branch {
    const last = Math.min(end, next + perCampus);
    const take = (title: string, count = PER_DEPARTMENT): Branch['staff'] => [
      [title, ...Array.from({ length: Math.min(count, last - next) }, () => next++)],
    ];
    const below: Record<string, Branch> = {};
    for (let number = 1; next < last; number += 1)
      below[`第${number}教学部`] = {
        staff: take('教学主管', 1),
        below: {
          文科组: { staff: take('语文老师'), below: { 英语组: { staff: take('英语老师') } } },
          理科组: { staff: take('数学老师'), below: { 物理组: { staff: take('物理老师'), below: { 竞赛班: { staff: take('班主任') } } } } },
        },
      };
    return { isCampus: true, below: { 教学中心: { below } } };
  }

  found(school, {
    id: 't9',
    name: '万和教育集团',
    region: ['广东省', '深圳市', '南山区'],
    size: '5',
    mainAdmin: 1,
    below: {
      集团总部: { staff: [['校长', 1]] },
      ...Object.fromEntries(Array.from({ length: CAMPUSES }, (_, index) => [`第${index + 1}校区`, campus()])),
    },
  });
}
