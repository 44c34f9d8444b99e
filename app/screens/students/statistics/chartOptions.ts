import type { EChartsOption } from 'echarts';
import type { Counted } from '../../../services/students/MyStudentApi';
import { theme } from '../../../ui/theme';

const STEP = 5;
const axisLine = { show: true, lineStyle: { color: '#9C9C9C' } };

/** One bar for each name; a name without anybody keeps its place. */
const barsOf = (name: string, counted: Counted[], [from, to]: string[], max?: number): EChartsOption => ({
  grid: { left: 60, right: 40 },
  yAxis: {
    type: 'category',
    data: counted.map((entry) => entry.name),
    name,
    axisLabel: { fontSize: 10, interval: 0, show: true, inside: false, rotate: 30 },
    axisLine,
  },
  // The scale has no fractions, because people are counted.
  xAxis: { type: 'value', minInterval: 1, axisLabel: { formatter: '{value}', fontSize: 10 }, name: '人数', axisLine, max },
  series: [
    {
      type: 'bar',
      data: counted.map(({ count }) => (count > 0 ? count : '-')),
      barWidth: 10,
      label: { show: true, fontSize: 10, position: 'right' },
      itemStyle: {
        color: {
          type: 'linear',
          x: 0,
          y: 0.5,
          x2: 1,
          y2: 0.5,
          colorStops: [
            { offset: 0, color: from },
            { offset: 1, color: to },
          ],
        },
      },
    },
  ],
});

export function gradeOption(grades: Counted[]) {
  const most = Math.max(...grades.map(({ count }) => count));
  return barsOf('年级', grades, ['#FFD568', '#FFAA37'], Math.ceil(most / STEP) * STEP);
}

/** The chart draws the first name at the bottom, so the subject with most students comes last. */
export const subjectOption = (subjects: Counted[]) =>
  barsOf(
    '科目',
    [...subjects].sort((a, b) => a.count - b.count),
    ['#6CC9FF', theme.brand_primary],
  );
