import dayjs from 'dayjs';
import type { ControlPanel, PanelFigures } from '../../../app/screens/workbench/reports/api';
import { PanelCategory } from '../../../app/screens/workbench/reports/PanelCategory';
import type { FunctionGroup } from '../functions';
import type { Organisation } from '../organisations';

export interface Report extends ControlPanel {
  orgId: string;
  charts: PanelFigures[];
}

export const reportFunctions: FunctionGroup = {
  name: '报表',
  functions: [
    { id: 'AreaReport', name: '区域报表', isGranted: ({ org, isAdmin }) => isAdmin && !org.parentId },
    { id: 'OrgReport', name: '机构报表', isGranted: ({ isAdmin }) => isAdmin },
    { id: 'PersonalReport', name: '个人报表' },
  ],
};

type ChartPlan = [name: string, kind: PanelFigures['kind'], names: string[], series: Record<string, number>, unit?: string];

/** The last half year. */
const MONTHS = [6, 5, 4, 3, 2, 1].map((ago) => dayjs().subtract(ago, 'month').format('M月'));
const GRADES = ['小学', '初一', '初二', '初三', '高一', '高二', '高三'];
const SOURCES = ['朋友介绍', '校门口咨询', '线上广告', '电话来访', '老生续报'];
const ADVISERS = ['徐丽娜', '孙浩', '马晓燕', '郑雅文', '梁伟'];
const SUBJECTS = ['数学', '英语', '语文', '物理', '化学'];

/** Each series has its largest value. */
const admission: ChartPlan[] = [
  ['每月新增家长', 'line', MONTHS, { 新增家长: 90 }, '人'],
  ['家长来源', 'pie', SOURCES, { 家长: 120 }],
  ['顾问签约排行', 'ranking', ADVISERS, { 签约: 40 }],
  ['邀约与到访', 'bar', MONTHS, { 邀约: 120, 到访: 70 }, '人次'],
  ['签约金额', 'line', MONTHS, { 新签: 80, 续费: 60 }, '万元'],
  ['年级分布', 'bar', GRADES, { 学员: 150 }, '人'],
  ['试听人数', 'bar', MONTHS, { 试听: 60, 签约: 35 }, '人'],
  ['通话接通率', 'line', MONTHS, { 接通率: 100 }, '%'],
  ['意向程度', 'pie', ['高意向', '一般', '暂不考虑'], { 家长: 90 }],
  ['学员来自哪些学校', 'ranking', ['第一实验中学', '育才中学', '北京师范大学附属实验中学', '外国语学校'], { 学员: 70 }],
  ['渠道花费', 'bar', SOURCES, { 花费: 30 }, '千元'],
  ['退费原因', 'pie', ['搬家', '时间冲突', '效果不满意', '其他'], { 学员: 20 }],
];
const teaching: ChartPlan[] = [
  ['学科课时', 'bar', SUBJECTS, { 已上: 400, 未上: 250 }, '课时'],
  ['出勤率', 'line', MONTHS, { 出勤率: 100 }, '%'],
  ['学科人数', 'pie', SUBJECTS, { 学员: 200 }],
];
const art: ChartPlan[] = [
  ['乐器选择', 'pie', ['钢琴', '小提琴', '古筝', '声乐'], { 学员: 60 }],
  ['考级通过', 'bar', ['三级', '五级', '八级', '十级'], { 报考: 40, 通过: 30 }, '人'],
];
const own: ChartPlan[] = [
  ['我的签约', 'line', MONTHS, { 签约: 12 }, '单'],
  ['我的到访', 'bar', MONTHS, { 到访: 20 }, '人次'],
];

const plans: Record<string, Partial<Record<PanelCategory, Record<string, ChartPlan[]>>>> = {
  t1: {
    [PanelCategory.REGIONAL]: { 各校区概况: admission.slice(2, 6), 教学质量: teaching },
    [PanelCategory.ORGANIZATIONAL]: { 招生看板: admission, 教学看板: teaching, 财务看板: [] },
    [PanelCategory.PERSONAL]: { 我的业绩: own },
  },
  t2: { [PanelCategory.ORGANIZATIONAL]: { 艺术中心看板: art } },
};

/** Between half of the largest value and all of it, and always the same. */
function valueOf(most: number, ...traits: string[]) {
  const mixed = [...traits.join()].reduce((sum, sign) => ((sum + sign.charCodeAt(0)) * 7919) % 9973, 7);
  return Math.round(most * (0.5 + mixed / 9973 / 2));
}

function chart(panelId: string, [name, kind, names, series, unit]: ChartPlan, order: number): PanelFigures {
  const valuesOf = (of: string, most: number) => {
    const values = names.map((one) => valueOf(most, panelId, name, of, one));
    return kind === 'ranking' ? values.sort((one, other) => other - one) : values;
  };
  return {
    instId: `${panelId}-${order + 1}`,
    name,
    order,
    kind,
    unit,
    names,
    series: Object.entries(series).map(([of, most]) => ({ name: of, values: valuesOf(of, most) })),
  };
}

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
            charts: charts.map((plan, order) => chart(controlPanelId, plan, order)),
          };
        }),
      ),
    );
