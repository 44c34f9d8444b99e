import dayjs from 'dayjs';
import type { EChartsOption } from 'echarts';
import { characters } from '../../../../services/utils/characters';
import { toPoints } from '../ScoreRecord';
import type { ChartedScore } from './api';

const IN_VIEW = 3;
const NAME_LENGTH = 4;
const [SCORE, TOTAL, RATE] = ['#CEE994', '#FED78D', '#3AA8FF'];

function shorten(name: string) {
  const start = characters(name).slice(0, NAME_LENGTH).join('');
  return start === name ? name : `${start}...`;
}

const columnOf = ({ examName, examDate }: ChartedScore) => `${shorten(examName)}\n${dayjs(examDate).format('YYYY/MM/DD')}`;

/** Whoever was absent has 0 points. */
const reached = ({ score = 0 }: ChartedScore) => Math.max(score, 0);

const rateOf = (test: ChartedScore) => (test.totalScore ? Number(((100 * reached(test)) / test.totalScore).toFixed(2)) : 0);

const stepOf = (highest: number) => ({ 100: 10, 120: 12 })[highest] ?? 15;

const dot = (color: string) =>
  `<span style="display:inline-block;width:8px;height:8px;border-radius:4px;margin-right:5px;background:${color}"></span>`;

/** The library fills in names as text, never as HTML. */
const TOOLTIP = `{b0}<br/>${dot(SCORE)}{a0}：{c0}<br/>${dot(TOTAL)}{a1}：{c1}<br/>${dot(RATE)}{a2}：{c2}%`;

/** The numbers above the two bars of a test stand side by side: `align` is the side on which each ends at its bar. */
const bar = (name: string, color: string, align: 'left' | 'right', data: number[]) => ({
  name,
  type: 'bar' as const,
  barWidth: 8,
  data,
  itemStyle: { color, borderRadius: [4, 4, 0, 0] },
  label: { show: true, position: 'top' as const, align, fontSize: 10, color: '#000' },
});

/** Score, full marks and score rate of each test. The last three are in view, the others a swipe away. */
export function chartOption(tests: ChartedScore[]): EChartsOption {
  const highest = toPoints(Math.max(...tests.map(({ totalScore = 0 }) => totalScore)));
  const axis = { type: 'value' as const, min: 0, nameTextStyle: { color: '#000' }, axisLabel: { formatter: '{value}' } };
  return {
    backgroundColor: '#fff',
    tooltip: {
      trigger: 'axis',
      confine: true,
      axisPointer: { type: 'cross', crossStyle: { color: '#999' } },
      formatter: TOOLTIP,
      extraCssText: 'white-space: pre-line',
    },
    legend: { data: ['得分', '总分', '得分率'], bottom: '0' },
    xAxis: [{ type: 'category', data: tests.map(columnOf), axisPointer: { type: 'shadow' }, axisLabel: { interval: 0, color: '#7d838b' } }],
    yAxis: [
      { ...axis, name: '(分数)', max: highest, splitNumber: 15, minInterval: stepOf(highest) },
      { ...axis, name: '(%)', max: 100, interval: 10 },
    ],
    dataZoom: [
      { type: 'inside', zoomLock: true, start: tests.length > IN_VIEW ? (100 * (tests.length - IN_VIEW)) / tests.length : 0, end: 100 },
    ],
    series: [
      {
        ...bar(
          '得分',
          SCORE,
          'right',
          tests.map((test) => toPoints(reached(test))),
        ),
        z: 3,
      },
      bar(
        '总分',
        TOTAL,
        'left',
        tests.map(({ totalScore }) => toPoints(totalScore)),
      ),
      {
        name: '得分率',
        type: 'line',
        smooth: true,
        yAxisIndex: 1,
        data: tests.map(rateOf),
        itemStyle: { color: RATE },
        lineStyle: { color: RATE },
        label: { show: true, position: 'right', fontSize: 10, color: '#000', formatter: '{c}%' },
        z: 4,
      },
    ],
  };
}
