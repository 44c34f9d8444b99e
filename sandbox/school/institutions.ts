import type { InstitutionPlan } from './organisations';

export const institutionPlans: InstitutionPlan[] = [
  {
    id: 't1',
    name: '塔弗罗教育',
    region: ['北京市', '北京市', '朝阳区'],
    size: '2',
    mainAdmin: 1,
    starting: [22, 24],
    below: {
      总部: {
        staff: [
          ['校长', 1],
          ['行政主管', 2],
        ],
      },
      朝阳校区: {
        isCampus: true,
        below: {
          教学部: {
            staff: [['教学主管', 3]],
            below: {
              数学组: {
                staff: [['数学老师', 4]],
                below: {
                  初中数学: {
                    staff: [['数学老师', 5]],
                    below: {
                      初三年级: {
                        staff: [['数学老师', 5, 6]],
                        below: { 中考冲刺班: { staff: [['班主任', 6]] } },
                      },
                    },
                  },
                },
              },
              英语组: { staff: [['英语老师', 7, 8]] },
              物理组: { staff: [['物理老师', 9]] },
            },
          },
          咨询部: {
            staff: [
              ['咨询主管', 10],
              ['课程顾问', 11, 12, 13],
            ],
          },
          前台: { staff: [['前台', 14, 15]] },
        },
      },
      海淀校区: {
        isCampus: true,
        below: {
          教学部: {
            staff: [
              ['教学主管', 16],
              ['语文老师', 17, 18],
              ['化学老师', 19],
            ],
          },
          咨询部: { staff: [['课程顾问', 20, 21]] },
          前台: { staff: [['前台', 22]] },
        },
      },
      财务部: { staff: [['财务', 23, 24]] },
    },
  },
  {
    id: 't2',
    name: '晨星艺术中心',
    region: ['上海市', '上海市', '徐汇区'],
    size: '1',
    mainAdmin: 25,
    names: { 5: '陈思雨（兼职）' },
    below: {
      管理组: {
        staff: [
          ['主任', 25],
          ['教务', 2],
        ],
      },
      音乐组: {
        staff: [
          ['钢琴老师', 26, 27],
          ['声乐老师', 28],
        ],
      },
      美术组: { staff: [['美术老师', 29, 30, 5]] },
    },
  },
  {
    id: 't3',
    name: '启明外国语学校',
    region: ['浙江省', '杭州市', '西湖区'],
    size: '1',
    mainAdmin: 31,
    names: { 7: 'Cindy' },
    below: {
      校办: {
        staff: [
          ['校长', 31],
          ['秘书', 32],
        ],
      },
      英语教研室: { staff: [['英语老师', 33, 34, 35, 7]] },
      日语教研室: { staff: [['日语老师', 36, 37]] },
      后勤: { staff: [['后勤', 38, 39, 40]] },
    },
  },
  // One person leads all of its campuses.
  {
    id: 't4',
    name: '小橘灯托管连锁',
    region: ['广东省', '广州市', '天河区'],
    size: '3',
    mainAdmin: 42,
    below: {
      总部: { staff: [['总经理', 42]] },
      // One of the staff works in three of them, and manages the first.
      天河第1托管中心: { isCampus: true, below: { 托管部: { staff: [['托管主管', 39]] } } },
      天河第2托管中心: { isCampus: true, below: { 托管部: { staff: [['托管老师', 39]] } } },
      天河第3托管中心: { isCampus: true, below: { 托管部: { staff: [['托管老师', 39]] } } },
      ...Object.fromEntries(Array.from({ length: 36 }, (_, index) => [`天河第${index + 4}托管中心`, { isCampus: true }])),
    },
  },
];
