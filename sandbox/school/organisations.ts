/** A campus or a department; the root organisation of an institution has no parent. */
export interface Organisation {
  id: string;
  tenantId: string;
  parentId?: string;
  name: string;
}

export interface Institution {
  id: string;
  name: string;
  img: string;
}

/** One person's place in one organisation. */
export interface Position {
  userId: string;
  orgId: string;
  title: string;
  /** Manages the institution's people and settings. */
  isAdmin: boolean;
}

type Tree = { [name: string]: Tree | [title: string, ...people: number[]][] };

const institutions: { id: string; name: string; tree: Tree }[] = [
  {
    id: 't1',
    name: '塔弗罗教育',
    tree: {
      总部: [
        ['校长', 1],
        ['行政主管', 2],
      ],
      朝阳校区: {
        教学部: [
          ['教学主管', 3],
          ['数学老师', 4, 5, 6],
          ['英语老师', 7, 8],
          ['物理老师', 9],
        ],
        咨询部: [
          ['咨询主管', 10],
          ['课程顾问', 11, 12, 13],
        ],
        前台: [['前台', 14, 15]],
      },
      海淀校区: {
        教学部: [
          ['教学主管', 16],
          ['语文老师', 17, 18],
          ['化学老师', 19],
        ],
        咨询部: [['课程顾问', 20, 21]],
        前台: [['前台', 22]],
      },
      财务部: [['财务', 23, 24]],
    },
  },
  {
    id: 't2',
    name: '晨星艺术中心',
    tree: {
      管理组: [
        ['主任', 25],
        ['教务', 2],
      ],
      音乐组: [
        ['钢琴老师', 26, 27],
        ['声乐老师', 28],
      ],
      美术组: [['美术老师', 29, 30, 5]],
    },
  },
  {
    id: 't3',
    name: '启明外国语学校',
    tree: {
      校办: [
        ['校长', 31],
        ['秘书', 32],
      ],
      英语教研室: [['英语老师', 33, 34, 35, 7]],
      日语教研室: [['日语老师', 36, 37]],
      后勤: [['后勤', 38, 39, 40]],
    },
  },
];

export function createOrganisations() {
  const organisations: Organisation[] = [];
  const positions: Position[] = [];

  function plant(tenantId: string, parentId: string, tree: Tree) {
    Object.entries(tree).forEach(([name, content], index) => {
      const id = `${parentId}-${index + 1}`;
      organisations.push({ id, tenantId, parentId, name });
      if (!Array.isArray(content)) return plant(tenantId, id, content);
      for (const [title, ...people] of content)
        for (const person of people)
          positions.push({
            userId: `u${String(person).padStart(4, '0')}`,
            orgId: id,
            title,
            isAdmin: /校长|主任|主管/.test(title),
          });
    });
  }

  for (const { id, name, tree } of institutions) {
    organisations.push({ id: `${id}-o`, tenantId: id, name });
    plant(id, `${id}-o`, tree);
  }
  return { institutions: institutions.map(({ id, name }): Institution => ({ id, name, img: '' })), organisations, positions };
}
