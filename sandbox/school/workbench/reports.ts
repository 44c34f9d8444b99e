import type { ControlPanel, PanelFigures } from '../../../app/screens/workbench/reports/api';
import { PanelCategory } from '../../../app/screens/workbench/reports/PanelCategory';
import type { FunctionGroup } from '../functions';
import type { Organisation } from '../organisations';
import { type Count, count, type Figures } from './figures';

export interface Report extends ControlPanel {
  orgId: string;
  charts: (Omit<PanelFigures, keyof Figures> & { count: Count })[];
}

export const reportFunctions: FunctionGroup = {
  name: '报表',
  functions: [
    { id: 'AreaReport', name: '区域报表', isGranted: ({ org, isAdmin }) => isAdmin && !org.parentId },
    { id: 'OrgReport', name: '机构报表', isGranted: ({ isAdmin }) => isAdmin },
    { id: 'PersonalReport', name: '个人报表' },
  ],
};

type ChartPlan = [name: string, kind: PanelFigures['kind'], count: Count, unit?: string];

const admission: ChartPlan[] = [
  ['每月新增家长', 'line', count.newParents, '人'],
  ['家长来源', 'pie', count.sources],
  ['顾问签约排行', 'ranking', count.bestSellers],
  ['邀约与到访', 'bar', count.visits, '人次'],
  ['签约金额', 'line', count.income, '万元'],
  ['年级分布', 'bar', count.grades, '人'],
  ['退费金额', 'bar', count.refunds, '万元'],
  ['通话接通率', 'line', count.answeredCalls, '%'],
  ['意向程度', 'pie', count.intentions],
  ['学员来自哪些学校', 'ranking', count.schools],
  ['顾问邀约排行', 'ranking', count.bestInviters],
];
const teaching: ChartPlan[] = [
  ['学科课时', 'bar', count.lessonHours, '课时'],
  ['出勤率', 'line', count.presence, '%'],
  ['学科人数', 'pie', count.subjects],
];
/** This institution has its pupils in a book of its own, from which somebody copies the figures. */
const art: ChartPlan[] = [
  ['乐器选择', 'pie', () => ({ names: ['钢琴', '小提琴', '古筝', '声乐'], series: [{ name: '学员', values: [56, 38, 31, 44] }] })],
  [
    '考级通过',
    'bar',
    () => ({
      names: ['三级', '五级', '八级', '十级'],
      series: [
        { name: '报考', values: [36, 28, 21, 9] },
        { name: '通过', values: [33, 24, 15, 6] },
      ],
    }),
    '人',
  ],
];
const own: ChartPlan[] = [
  ['我的签约', 'line', count.ownOrders, '单'],
  ['我的到访', 'bar', count.ownVisits, '人次'],
];

const plans: Record<string, Partial<Record<PanelCategory, Record<string, ChartPlan[]>>>> = {
  t1: {
    [PanelCategory.REGIONAL]: { 各校区概况: admission.slice(2, 6), 教学质量: teaching },
    [PanelCategory.ORGANIZATIONAL]: { 招生看板: admission, 教学看板: teaching, 财务看板: [] },
    [PanelCategory.PERSONAL]: { 我的业绩: own },
  },
  t2: { [PanelCategory.ORGANIZATIONAL]: { 艺术中心看板: art } },
};

/** What was set up on a computer, for each campus of an institution. */
export const createReports = (organisations: Organisation[]): Report[] =>
  organisations
    .filter(({ isCampus }) => isCampus)
    .flatMap(({ id: orgId, tenantId }) =>
      Object.entries(plans[tenantId] ?? {}).flatMap(([category, panels]) =>
        Object.entries(panels).map(([controlPanelName, charts], index) => {
          const controlPanelId = `${orgId}-${category}-${index + 1}`;
          return {
            orgId,
            controlPanelId,
            controlPanelName,
            category: category as PanelCategory,
            charts: charts.map(([name, kind, countOf, unit], order) => ({
              ...{ instId: `${controlPanelId}-${order + 1}`, name, order, kind, unit },
              count: countOf,
            })),
          };
        }),
      ),
    );
