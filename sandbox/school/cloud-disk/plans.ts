import type { ContentName } from './contents';

/** A folder with what lies in it; a file names its content. */
export interface Tree {
  [name: string]: Tree | ContentName;
}

interface SharePlan {
  /** Names from the top of the space down to the item. */
  path: string;
  people?: number[];
  /** Ids of organisations. */
  departments?: string[];
  withdrawn?: boolean;
}

/** One person's space in one organisation. People stand by their place in the school's list. */
export interface SpacePlan {
  orgId: string;
  owner: number;
  files: Tree;
  shares?: SharePlan[];
  favourites?: string[];
  /** The newest first. */
  opened?: string[];
  /** Days that each has been in the recycle bin. */
  removed?: Record<string, number>;
}

export const spacePlans: SpacePlan[] = [
  {
    orgId: 't1-o',
    owner: 1,
    files: {
      教学资料: {
        初中数学: {
          '二次函数复习讲义.pdf': 'handout.pdf',
          '九年级期中考试卷.docx': 'exam.docx',
          '期中成绩统计.xlsx': 'scores.xlsx',
        },
        公开课: { '公开课课件.pptx': 'slides.pptx', '公开课录像.mp4': 'lesson.mp4' },
        历年归档: { '2026年': { 秋季学期: { 九月: { 第一周: { '值班记录.txt': 'minutes.txt' } } } } },
      },
      校园照片: { '教学楼大厅.jpg': 'hall.jpg', '办学许可证.jpg': 'certificate.jpg' },
      待整理: {},
      '全校教师培训课件.pptx': 'large.pptx',
      '云盘使用说明.md': 'guide.md',
      '周例会纪要.txt': 'minutes.txt',
      '空白记录.txt': 'empty.txt',
      '课件素材包.zip': 'material.zip',
      '上学期课表.xlsx': 'scores.xlsx',
      '重复的照片.jpg': 'hall.jpg',
    },
    shares: [{ path: '教学资料/公开课', people: [3], departments: ['t1-o-2-1-2'] }],
    favourites: ['校园照片', '周例会纪要.txt'],
    opened: ['周例会纪要.txt', '教学资料/公开课/公开课录像.mp4', '校园照片/教学楼大厅.jpg'],
    removed: { '上学期课表.xlsx': 29, '重复的照片.jpg': 3 },
  },
  {
    orgId: 't1-o',
    owner: 2,
    files: {
      行政制度: { '员工手册.pdf': 'handbook.pdf', 考勤: { '考勤说明.md': 'guide.md' } },
      '采购清单.xlsx': 'scores.xlsx',
      '年终奖金方案.xlsx': 'scores.xlsx',
    },
    shares: [
      { path: '行政制度', people: [1], departments: ['t1-o-4'] },
      { path: '采购清单.xlsx', people: [1] },
      { path: '年终奖金方案.xlsx', people: [1], withdrawn: true },
    ],
  },
  {
    orgId: 't1-o-2',
    owner: 1,
    files: { 朝阳校区资料: { '校区会议纪要.txt': 'minutes.txt' }, '朝阳校区大厅.jpg': 'hall.jpg' },
    opened: ['朝阳校区大厅.jpg'],
  },
  {
    orgId: 't1-o-2',
    owner: 4,
    files: { 备课: { '二次函数.pdf': 'handout.pdf' } },
    shares: [{ path: '备课', people: [5] }],
  },
  { orgId: 't2-o', owner: 2, files: { '艺术节照片.jpg': 'hall.jpg' }, opened: ['艺术节照片.jpg'] },
];
