import type { Branch, InstitutionPlan } from './organisations';
import { createPerson, type Person } from './people';

const SURNAMES = [...'赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨朱秦尤许何吕施张孔曹严华金魏陶姜'];
const GIVEN = [...'伟芳娜敏静丽强磊军洋勇艳杰娟涛明超秀霞平刚桂英华玉萍红玲芬燕彬凤洁梅琳素云莲真环雪荣爱妹香月莺媛'];

const CAMPUSES = 12;
const PER_DEPARTMENT = 12;

function nameOf(place: number) {
  const surname = SURNAMES[(place * 7) % SURNAMES.length];
  const first = GIVEN[(place * 13) % GIVEN.length];
  const second = GIVEN[(Math.floor(place / 3) * 29 + 5) % GIVEN.length];
  return surname + first + (place % 5 ? second : '');
}

/**
 * An institution for measuring: its staff stand behind everybody who is in the school already, its tree is six levels
 * deep, and the first person of the school leads it.
 */
export function createLargeInstitution(people: Person[], staff: number): InstitutionPlan {
  let next = people.length + 1;
  const end = next + staff;
  for (let place = next; place < end; place += 1) people.push(createPerson(nameOf(place), place % 2 ? 0 : 1, place));

  const take = (title: string, count: number): Branch['staff'] => [
    [title, ...Array.from({ length: Math.min(count, end - next) }, () => next++)],
  ];
  const perCampus = Math.ceil(staff / CAMPUSES);

  function campus(): Branch {
    const last = Math.min(end, next + perCampus);
    const below: Record<string, Branch> = {};
    for (let grade = 1; next < last; grade += 1) {
      const size = () => Math.min(PER_DEPARTMENT, last - next);
      below[`第${grade}教学部`] = {
        staff: take('教学主管', 1),
        below: {
          文科组: { staff: take('语文老师', size()), below: { 英语组: { staff: take('英语老师', size()) } } },
          理科组: {
            staff: take('数学老师', size()),
            below: { 物理组: { staff: take('物理老师', size()), below: { 竞赛班: { staff: take('班主任', size()) } } } },
          },
        },
      };
    }
    return { isCampus: true, below: { 教学中心: { below } } };
  }

  return {
    id: 't9',
    name: '万和教育集团',
    region: ['广东省', '深圳市', '南山区'],
    size: '5',
    mainAdmin: 1,
    below: {
      集团总部: { staff: [['校长', 1]] },
      ...Object.fromEntries(Array.from({ length: CAMPUSES }, (_, index) => [`第${index + 1}校区`, campus()])),
    },
  };
}
