/** The page of one chart, which is drawn anew from each option that arrives. */
import type { ECharts, EChartsOption } from 'echarts';

declare const echarts: typeof import('echarts');

const root = document.getElementById('root')!;
const style = document.createElement('style');
style.textContent = 'html, body, #root { height: 100%; }';
document.head.appendChild(style);

let chart: ECharts | undefined;

window.addEventListener('resize', () => chart?.resize());

window.addEventListener('webviewMessage', (event) => {
  const { option } = (event as MessageEvent<{ option: EChartsOption }>).data;
  chart ??= echarts.init(root);
  chart.clear();
  chart.setOption(option);
});
